namespace Torvane;

/// <summary>
/// A fire ship on its way up to a boss. A claw holds it back, and gives way to whoever shoots at it; the boss's bullets wear the ship down, and mines
/// sink onto it. Where it arrives, the boss's phase is over.
/// </summary>
public sealed class WKMinigame_ConvoyDefense : Component
{
    const float Leave = 0.8f, Blast = 4;

    public static WKMinigame_ConvoyDefense instance;

    public WKCD_Ally ally;
    public Vector2 from, to;               // the way of the ally
    public float length = 1000;            // of that way, in damage to the claw
    public Template box;                   // what sinks onto it
    public float boxHeight = 7.5f, betweenBoxes = 6;

    public float progress { get; private set; }

    bool isOver;

    /// <summary>Damage to the claw.</summary>
    public void GoOn(float damage)
    {
        if (isOver)
            return;
        progress = Math.Min(1, progress + damage / length);
        if (progress >= 1)
            Win();
    }

    /// <summary>The fire ship is lost. The boss goes on as if it had never come.</summary>
    public void Lose()
    {
        if (isOver)
            return;
        isOver = true;
        BulletController.SpawnImpact("Explosion", ally.Transform.Position, 0, ImpactType.DeadExplosion, true, 1.5f);
        Host.SetActive(false);
    }

    /// <summary>Its crew takes heart again.</summary>
    public void OnPlayerRevived() => ally.Mend();

    protected override void OnEnabled()
    {
        instance = this;
        ally.Transform.Position = from;
        Every(betweenBoxes, betweenBoxes, Drop);
    }

    protected override void OnDisabled()
    {
        CancelAll();
        if (instance == this)
            instance = null;
    }

    protected override void OnFrame()
    {
        if (!isOver)
            ally.Transform.Position = Vector2.Lerp(ally.Transform.Position, Vector2.Lerp(from, to, progress), Math.Min(1, 3 * Time.Delta));
    }

    void Drop()
    {
        if (isOver)
            return;
        var mine = box.Make<WKPushableBox>(new(from.X, boxHeight), parent: Transform);
        mine.ally = ally;
    }

    /// <summary>It throws itself at the boss.</summary>
    void Win()
    {
        isOver = true;
        var boss = WKBossController.instances.Find(static boss => boss.hp > 0);
        var phase = boss?.currentPhase;
        ally.Transform.MoveTo(boss != null ? boss.Transform.Position : to, Leave).With(Ease.InBack).Then(() =>
        {
            BulletController.SpawnImpact("Explosion", ally.Transform.Position, 0, ImpactType.DeadExplosion, true, Blast);
            SoundManager.instance.PlaySoundFx("Big Explosion");
            // The player may have ended that phase meanwhile; the next one is not won.
            foreach (var one in WKBossController.instances.ToArray())
                if (one.currentPhase == phase)
                    one.KillCurrentPhase(false);
            Host.SetActive(false);
        });
    }
}
