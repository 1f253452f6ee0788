namespace Torvane;

public partial class Player
{
    /// <summary>Plays while an expert item makes the ship's beams stronger.</summary>
    public Particles fxLaserBoost;

    /// <summary>Changes how long the next forms take to charge, in seconds.</summary>
    [StandIn]
    public void SetEvolveCooldownMod(float mod, int times) { }
}
