namespace Torvane;

/// <summary>
/// The blast between two phases. It sweeps the field clean and breaks off what the boss still fires, so that nobody dies of a phase that he has won.
/// </summary>
sealed class PhaseWave : Component
{
    const float Reach = 13, Seconds = 0.8f; // from one edge into the far corner

    static readonly List<Hit> swept = [];

    public static SceneObject Make() => new("PhaseWave", active: false)
    {
        new PhaseWave(),
        new AutoDisable { lifeTime = Seconds },
        new Animator { new Clip("Spread", Seconds).Scale("", (0, 0.02f), (Seconds, 1)).With(Ease.OutQuad).Fade("Ring", (0, 0.8f), (Seconds, 0)) },
        new SceneObject("Ring") { new SpriteRenderer("engine/ring") { Size = new(2 * Reach), Color = Color.Hex("#FFD8F0"), Look = BossKit.Light, Order = 28 } },
    };

    /// <summary>Sends a ring that goes by itself.</summary>
    public static void Send(Vector2 from)
    {
        var wave = Make();
        wave.Transform.Position = from;
        wave.Place().SetActive(true);
        wave.Destroy(Seconds + 0.1f);
    }

    protected override void OnEnabled()
    {
        foreach (var shot in InParents<WKBossController>()?.allShots ?? [])
            if (shot._Shooting)
                shot.CancelShot();
    }

    protected override void OnLateFrame()
    {
        var reach = Reach * Transform.LocalScale.X;
        Physics.OverlapCircle(Transform.Position, reach, Layers.Mask(Layers.EnemyBullet), swept);
        foreach (var hit in swept)
            if (hit.Collider.Get<EBull>() is { } shot)
                shot.HitFlore();
        foreach (var thing in Scenes.FindAll<LeftBehind>())
            if (Vector2.Distance(Transform.Position, thing.Transform.Position) < reach)
                thing.Vanish();
    }
}
