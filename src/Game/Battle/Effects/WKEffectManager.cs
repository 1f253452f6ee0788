namespace Torvane;

/// <summary>Keeps the number of impacts and explosions within what the screen can bear, and has the one effect of a broken shield.</summary>
public static class WKEffectManager
{
    static readonly Dictionary<ImpactType, int> impactCount = [], impactCountMax = [];
    static Particles psEnemyShieldDisrupt;

    /// <summary>At the start of a battle.</summary>
    public static void Init()
    {
        impactCount[ImpactType.BulletImpact] = impactCount[ImpactType.DeadExplosion] = 0;
        if (impactCountMax.Count == 0)
            ReadCaps();
        if (psEnemyShieldDisrupt == null)
            psEnemyShieldDisrupt = Content.Load("WK/FxEnemyShieldDisrupt").Make<Particles>();
    }

    /// <summary>As many impacts of this kind live as may. A kind without a cap has none.</summary>
    public static bool isMaxImpactCount(ImpactType iType) =>
        impactCountMax.TryGetValue(iType, out var most) && impactCount.GetValueOrDefault(iType) >= most;

    public static void AddImpact(ImpactType iType) => impactCount[iType] = impactCount.GetValueOrDefault(iType) + 1;

    /// <summary>One of an earlier battle no longer counts.</summary>
    public static void RemoveImpact(ImpactType iType) => impactCount[iType] = Math.Max(0, impactCount.GetValueOrDefault(iType) - 1);

    public static void PlayShieldDisruptEffect(Vector2 pos)
    {
        if (psEnemyShieldDisrupt == null)
            return;
        psEnemyShieldDisrupt.Transform.Position = pos;
        psEnemyShieldDisrupt.Restart();
    }

    static void ReadCaps()
    {
        if (GameManager.configGame?["maxImpactCount"]?.AsObject() is not { } caps)
            return;
        foreach (var (name, value) in caps)
            if (Enum.TryParse(name, out ImpactType kind) && int.TryParse(value?.ToString(), out var most))
                impactCountMax[kind] = most;
            else
                Log.Error($"The cap of \"{name}\" in maxImpactCount is unreadable.");
    }
}
