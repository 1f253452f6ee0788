namespace Torvane;

/// <summary>Two players against the waves.</summary>
sealed class CoUpMode() : MatchMode("CoUpGamePlay", null)
{
    public override bool HasMate => true;

    protected override GameManager Manager() => new CoUpGameManager();

    public override void LoseShip(GameManager battle)
    {
        base.LoseShip(battle);
        ((CoUpGameManager)battle).EndFlight();
    }

    /// <summary>The mate may still have some before him.</summary>
    public override void EndLastWave() => ((CoUpGameManager)GameManager.Instance).EndFlight();
}
