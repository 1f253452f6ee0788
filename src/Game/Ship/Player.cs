namespace Torvane;

/// <summary>The player's ship.</summary>
[StandIn]
public partial class Player : Component
{
    static Player _instance;

    public static Player Instance => _instance != null ? _instance : _instance = Scenes.Find<Player>();

    /// <summary>Nothing can hurt it at the moment.</summary>
    public bool SafeLife => false;

    public int GetPower() => 1;

    /// <summary>A hit that kills, unless something takes it.</summary>
    public void Die(bool isForce = false, string source = null, string weaponPath = null) { }

    public void SetInvul(float duration) { }

    public void InitReplay() { }

    public void ShowSafeZone() { }

    public float GetMaxBarrierHp() => 0;

    public float barrierHp => 0;

    public void CheckBarrierShutdown() { }

    public void OnNextWave() { }
}
