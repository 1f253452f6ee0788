namespace Torvane;

/// <summary>How a tournament run ends: with the player's last ship, or with the tournament itself.</summary>
public partial class GameManager
{
    /// <summary>Hands in the wave that was reached, and in what time.</summary>
    public void SendEndGameTournament()
    {
        var wave = WaveNow;
        TournamentHandler.SendUserMatchInfo(wave, TimeOfRun, static () => TournamentHandler.checkUpdate = true);
        foreach (var best in new[] { "HighWaveTournament", "HighWaveCurrentTournament" })
            WKEncryptedData.SetInt(best, Math.Max(wave, WKEncryptedData.GetInt(best)));
        AnalysticManager.EndPlayTournament(wave);
    }

    internal void TellOfTournament() => TournamentHandler.TellOfRun(WaveNow, TimeOfRun);

    internal string TimeOfRun => (timeController != null ? timeController.timebonus : 0).ToStringMMSS();

    /// <summary>The player has had enough, and sees what the run is worth.</summary>
    public void GiveUpTournament()
    {
        PlayerController.Instance.Host.SetActive(false);
        (state, checkDelay) = (State.GameOver, true);
        ShowEndLess();
    }

    /// <summary>The tournament goes on without the battle: its end closes a running one, also out of the pause.</summary>
    public void OnTournamentEvent(EventFireState tstate)
    {
        if (UIPause.hasInstance && UIPause.Instance.IsShowed)
        {
            Time.Scale = 1;
            ItemManager.isPause = false;
            Audio.Volume = SoundManager.MAX_VOLUME;
            UIPause.Instance.Hide(() => OnTournamentEvent(tstate));
            return;
        }
        if (tstate != EventFireState.StartReward || endEvent)
            return;
        SendEndGameTournament();
        endEvent = true;
        if (!LeaveTournament())
            return;
        showEndTournament = true;
        DialogConfirm.Show(Text(LocalizationKey.txt_tournament_end), OnNoAction: static () => WaitScene.LoadScene("Tournament"));
    }

    /// <summary>Clears the screen. False where a death has led to nothing yet, and will not any more.</summary>
    bool LeaveTournament()
    {
        if (Player.Instance is { IsDeath: false })
        {
            PlayerController.Instance.Host.SetActive(false);
            return true;
        }
        if (IsShown(Display?.dialogSaveMe))
        {
            Display.HideSaveMe();
            return true;
        }
        if (!IsShown(Display?.dialogEndless))
            return false;
        Display.dialogEndless.SetActive(false);
        return true;
    }
}
