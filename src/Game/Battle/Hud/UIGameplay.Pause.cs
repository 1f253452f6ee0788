namespace Torvane;

/// <summary>The back key, the pause and the music of a battle.</summary>
public partial class UIGameplay
{
    static readonly string[] battleTracks =
        [GAMESTATE.MUSIC_GAMEPLAY1, GAMESTATE.MUSIC_GAMEPLAY2, GAMESTATE.MUSIC_GAMEPLAY3, GAMESTATE.MUSIC_GAMEPLAY4];

    /// <summary>Its number among them, and beyond them the region's own piece.</summary>
    public static int lastBgMusic = -1;

    bool mayGoOn;

    /// <summary>The program went to the background.</summary>
    protected override void OnPause(bool paused)
    {
        if (!paused || GameManager.state != GameManager.State.Playing || IsMatch || ItemManager.isSpiningEndless)
            return;
        GameManager.Instance.Mode.LookAway(this);
    }

    /// <summary>A click beside the window takes the ship out of the player's hand, too. Who only watches may do something else meanwhile.</summary>
    protected override void OnFocus(bool focused)
    {
        if (!LaunchOptions.Current.Bot)
            OnPause(!focused);
    }

    /// <summary>
    /// The pointer flies the ship, so the mouse pauses where it is, and goes on there: the press stops the battle, and the end of the next one lets it run,
    /// since the ship stays where it is while the button is held.
    /// </summary>
    void WatchMouse()
    {
        if (Input.Down(Key.RightButton))
        {
            mayGoOn = ZELPlugins.PopupManager.Instance.Top is UIPause;
            if (ZELPlugins.PopupManager.IsScreenFree)
                OnPause(true);
        }
        else if (Input.Up(Key.RightButton) && mayGoOn && ZELPlugins.PopupManager.Instance.Top is UIPause)
            GoBack();
    }

    public void ClickPause()
    {
        if (GameManager.Instance.countMove <= ShipFlight.FlyingIn || GameContext.Instance.isTutorial || !UIPause.IsPossible)
            return;
        GameManager.Instance.SaveEndless();
        UIPause.Instance.PauseActive();
    }

    /// <summary>No piece comes twice in a row, and every other one is the region's own.</summary>
    public void PlayMusicBackground()
    {
        var band = GameManager.Instance.Mode.Band;
        if (GameManager.Instance.Mode.Music is { } piece)
        {
            SoundManager.instance.PlayMusic(piece, true, band);
            return;
        }
        var track = battleTracks.Length;
        if (band == null || lastBgMusic == track)
            do
                track = Rand.Looks.Range(0, battleTracks.Length);
            while (track == lastBgMusic);
        lastBgMusic = track;
        SoundManager.instance.PlayMusic(track < battleTracks.Length ? battleTracks[track] : band.Own, true, band);
    }

    /// <summary>The back key, when no popup lies over the battle but the pause.</summary>
    public void GoBack()
    {
        var battle = GameManager.Instance;
        if (battle is PvPGameManager match)
            match.AskToLeave();
        else if (battle is SurvivalGameManager room && GameManager.state is GameManager.State.Playing or GameManager.State.DieSurvivalSquad)
            room.LeaveTeam();
        if (ItemManager.isSpiningEndless || ItemManager.isShowRate || GameContext.Instance.isTutorial || IsMatch)
            return;
        if (battle.Mode.GoBack())
            return;
        if (isShowSaveMe && IsShown(dialogBackupship) != IsBackUpFirst)
            ShowSaveMe(); // the offer that led here
        else if (IsShown(dialogBackupship))
            UiBackUpShip.Instance.ClickSkip();
        else if (IsShown(dialogSaveMe))
            UISaveMe.instance.ClickSkip();
        else if (GAMESTATE.isPauseAds || GameManager.state is GameManager.State.WaitWin or GameManager.State.Win or GameManager.State.GameOver
            or GameManager.State.WinMulti or GameManager.State.LoseMulti)
            return;
        else if (Time.Scale == 0)
            UIPause.Instance.ClickResume();
        else if (battle.countMove >= ShipFlight.InPlay && UIPause.IsPossible)
            UIPause.Instance.PauseActive();
    }
}
