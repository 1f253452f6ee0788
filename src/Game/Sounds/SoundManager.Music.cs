namespace Torvane;

/// <summary>Music: one piece at a time, or an intro with a loop that follows it without a gap.</summary>
public sealed partial class SoundManager
{
    const string OfBattles = "Play ";
    const float PieceVolume = 0.8f, Lead = 0.02f, Aside = 0.25f, StepAside = 0.3f, BossGone = 3, BeatsInSilence = 2;

    /// <summary>What plays between battles: each time the next one, and when it ends the one after it.</summary>
    static readonly string[] menuPieces = [GAMESTATE.MUSIC_MENU1, GAMESTATE.MUSIC_MENU2, "Map"];

    static readonly string[] christmasPieces = [GAMESTATE.MUSIC_NOEL, .. menuPieces];

    /// <summary>Bosses bring them by turns.</summary>
    static readonly string[] bossPieces = [GAMESTATE.MUSIC_BOSS_WORLD, "Boss Hunt"];

    int menuPiece, bossPiece;

    public Sound mergedMusicHeader, mergedMusicBody;
    public bool isPlayingMergedMusic;

    /// <summary>Seconds without a boss.</summary>
    float sinceBoss;

    /// <summary>The beats of the music that have passed. Without music they are counted all the same.</summary>
    public double Beat =>
        musicSource is { Playing: true, Clip.IsMusic: true } ? musicSource.Position / musicSource.Clip.BeatSeconds : Time.Now * BeatsInSilence;

    /// <summary>A name that no piece has leaves the one that plays.</summary>
    /// <param name="band">Plays it in its own way.</param>
    public void PlayMusic(string clipName, bool isLoop, RegionBand band = null)
    {
        if (clipName is not (GAMESTATE.MUSIC_MENU1 or GAMESTATE.MUSIC_MENU2))
            isPlayingMenu = false;
        StopMergedMusic();
        if (SoundLibrary.Find(clipName) is { IsMusic: true } piece)
        {
            musicSource.Clip = band?.Play(piece) ?? piece;
            musicSource.Loop = isLoop;
            musicSource.Volume = PieceVolume;
            musicSource.Play();
            musicSourceMerged.Stop();
            isMenuNext = !isLoop;
        }
        Log.Info("PLAY MUSIC " + clipName);
    }

    /// <summary>Every menu screen asks for it; the music runs on from one to the next.</summary>
    public void PlayMenuMusicBg()
    {
        if (isPlayingMenu)
            return;
        var pieces = ItemManager.Now is { Month: 12, Day: >= 20 and <= 26 } ? christmasPieces : menuPieces;
        PlayMusic(pieces[menuPiece++ % pieces.Length], false);
        isPlayingMenu = true;
    }

    /// <summary>
    /// A boss or a finale brings its own music, and a while after it the battle's comes back. While nobody fights, the ship being lost or
    /// on its way out, the music steps aside.
    /// </summary>
    void FollowBattle()
    {
        var name = musicSource.Clip?.Name;
        var isOfBoss = bossPieces.Contains(name);
        if (isPlayingMergedMusic || !isOfBoss && name?.StartsWith(OfBattles) != true)
            return;
        var fights = GameManager.state is GameManager.State.Playing or GameManager.State.StartGame or GameManager.State.Pause;
        var (volume, step) = (fights ? PieceVolume : Aside, StepAside * Time.UnscaledDelta);
        musicSource.Volume += Math.Clamp(volume - musicSource.Volume, -step, step);
        if (GameManager.state != GameManager.State.Playing || GameManager.Instance.Mode.Music != null)
            return;
        sinceBoss = GameManager.aliveBosses.Count > 0 || GameManager.Instance.Mode.IsFinale ? 0 : sinceBoss + Time.Delta;
        if (!isOfBoss && sinceBoss == 0)
            PlayMusic(bossPieces[bossPiece++ % bossPieces.Length], true, GameManager.Instance.Mode.Band);
        else if (isOfBoss && sinceBoss > BossGone && UIGameplay.instance != null)
            UIGameplay.instance.PlayMusicBackground();
    }

    public void StopMusic()
    {
        musicSource.Stop();
        StopMergedMusic();
        isPlayingMenu = isMenuNext = false;
    }

    public void PlayMergedMusic(Sound header = null, Sound body = null)
    {
        mergedMusicHeader = header ?? mergedMusicHeader;
        mergedMusicBody = body ?? mergedMusicBody;
        if (isPlayingMergedMusic)
            Log.Warn("PlayMergedMusic called while already playing. Stopping previous playback.");
        if (mergedMusicHeader == null || mergedMusicBody == null)
        {
            StopMergedMusic();
            Log.Error("Merged Music Header or Body clip is not assigned!");
            return;
        }
        musicSource.Clip = mergedMusicHeader;
        musicSource.Loop = false;
        musicSourceMerged.Clip = mergedMusicBody;
        var start = Audio.Clock + Lead;
        var loopStart = start + mergedMusicHeader.Seconds / (double)musicSource.Pitch;
        musicSource.PlayAt(start);
        musicSourceMerged.PlayAt(loopStart);
        isPlayingMenu = isMenuNext = false;
        isPlayingMergedMusic = true;
        Log.Info(FormattableString.Invariant($"Scheduled Merged Music: Intro starts ~{start:F3}, Loop starts ~{loopStart:F3}"));
    }

    public void StopMergedMusic()
    {
        if (!isPlayingMergedMusic)
            return;
        musicSource.Stop();
        musicSourceMerged.Stop();
        isPlayingMergedMusic = false;
        Log.Info("Stopped Merged Music manually.");
    }
}
