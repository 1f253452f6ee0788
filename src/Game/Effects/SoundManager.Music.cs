/*
 * Plays music through two sources: musicSource takes a single piece or an intro, musicSourceMerged
 * the loop after that intro. isPlayingMergedMusic tells whether the pair is in use, and
 * isPlayingMenu keeps menu screens from restarting their piece.
 */
namespace Torvane;

/// <summary>Music: one piece at a time, or an intro with a loop that follows it without a gap.</summary>
public sealed partial class SoundManager
{
    const float PieceVolume = 0.8f, Lead = 0.02f;

    public Sound mergedMusicHeader, mergedMusicBody;
    public bool isPlayingMergedMusic;

    /// <summary>A name that no piece has leaves the one that plays.</summary>
    public void PlayMusic(string clipName, bool isLoop)
    {
        if (clipName is not (GAMESTATE.MUSIC_MENU1 or GAMESTATE.MUSIC_MENU2))
            isPlayingMenu = false;
        // Runs before the name is looked up, so an unknown name still ends an intro with its loop;
        // just a single piece plays on.
        StopMergedMusic();
        if (SoundLibrary.Find(clipName) is { IsMusic: true } piece)
        {
            musicSource.Clip = piece;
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
        PlayMusic(GAMESTATE.MUSIC_MENU1, true);
        // Set after PlayMusic, which clears the flag for names other than the two menu pieces.
        isPlayingMenu = true;
    }

    public void StopMusic()
    {
        musicSource.Stop();
        StopMergedMusic();
        isPlayingMenu = isMenuNext = false;
    }

    public void PlayMergedMusic(Sound header = null, Sound body = null)
    {
        // A null argument keeps the clip of an earlier call, so a call without arguments plays the
        // last pair again.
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
        // The small lead puts the start in the future, so the audio clock, not the frame, decides
        // when both parts begin.
        var start = Audio.Clock + Lead;
        // Pitch changes how long the intro lasts: 8 seconds at pitch 2 are over after 4.
        var loopStart = start + mergedMusicHeader.Seconds / (double)musicSource.Pitch;
        musicSource.PlayAt(start);
        musicSourceMerged.PlayAt(loopStart);
        // With the flag cleared, the next menu screen starts its music anew.
        isPlayingMenu = isMenuNext = false;
        isPlayingMergedMusic = true;
        Log.Info(FormattableString.Invariant($"Scheduled Merged Music: Intro starts ~{start:F3}, Loop starts ~{loopStart:F3}"));
    }

    public void StopMergedMusic()
    {
        // Keeps PlayMusic from silencing a single piece here before it knows that a new one
        // exists.
        if (!isPlayingMergedMusic)
            return;
        musicSource.Stop();
        musicSourceMerged.Stop();
        isPlayingMergedMusic = false;
        Log.Info("Stopped Merged Music manually.");
    }
}
