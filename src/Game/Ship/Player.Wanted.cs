namespace Torvane;

public partial class Player
{
    /// <summary>It is lost, and may come back.</summary>
    [StandIn] public bool IsDeath => false;

    [StandIn] public bool barrierTookHit => false;

    [StandIn] public int barrierLevel => 0;

    [StandIn] public float GetBarRegenRate() => 0;

    [StandIn] public void AddBarrierHp(float points) { }

    [StandIn] public void UpdateBarrierUI() { }

    [StandIn] public void QueueEvolve(bool deactivateEvolving) { }

    [StandIn] public void PassFirstToutorial() => DecodeData.Set(GAMESTATE.LEVEL, 2);

    [StandIn] public bool isEvading => false;

    /// <summary>It cannot move, and its weapon is frozen.</summary>
    [StandIn] public void BeFrozenMove() { }
}
