namespace Torvane;

/// <summary>The battle's display. It may be absent.</summary>
[StandIn]
public partial class UIGameplay : Component
{
    public static UIGameplay instance;

    public Label txtRemainingTime, txtWaveTimes, txtStageWave, txtWavePlayer;
    public IGUIBarrier barrier;
    public bool endless;

    /// <summary>The squad of pilots that is with the player, or 0.</summary>
    public int pilotSquadActive;

    public void RearrangeForBarrier(bool forced) { }

    public void PlayMusicBackground() { }

    public void CheckWaveTutPVP() { }

    protected override void OnWake() => instance = this;
}
