namespace Torvane;

/// <summary>
/// The firing range of the roguelite mode: one arm, a ship that sways as a pilot does, and targets that never die. The up and down keys change the arm, 1 to 5 its
/// level, and B what it fires at. "--level 23" begins with the second arm at level 3.
/// </summary>
public sealed class ArmRange : Component
{
    const float Health = 1e6f, BossSize = 2.4f, Way = 2, Pace = 0.04f, Low = -4;

    /// <summary>All that fire, by name.</summary>
    public static readonly Template[] Arms = [.. Content.All("Run/").OrderBy(static arm => arm.Name, StringComparer.Ordinal)];

    readonly List<Enemy> targets = [];
    SceneObject ship;
    Label label;
    RaduvizoZSkill arm;
    int index, level = 1;
    bool isBoss;
    double since, before;

    /// <summary>Damage a second since the arm was taken up, in units of the ship's attack.</summary>
    public double Dealt => (targets.Sum(static target => (double)target.maxHp - target.hp) - before) / Math.Max(0.01, Time.Now - since) / ShipStatsManager.Instance.TotalATK;

    public static SceneObject Build() => new("Range") { new StarBackground(), new SceneObject("Battle") { new Field { kind = GamePlayMode.RaduvizoZ } }, new EffectManager(), Content.Load("Battle/Walls").Build(), new ArmRange() };

    public void Take(int index, int level, bool isBoss)
    {
        arm?.Stop();
        arm?.Host.DestroyNow();
        if (targets.Count == 0 || isBoss != this.isBoss)
            Place(isBoss);
        (this.index, this.level, this.isBoss) = ((index + Arms.Length) % Arms.Length, level, isBoss);
        arm = Arms[this.index].Make<RaduvizoZSkill>(parent: Transform);
        arm.Initialize(ship.Transform);
        if (arm.SkillLevel != level)
            arm.SkillLevel = level;
        arm.SkillExecute();
        if (arm.SkillType != RaduvizoZSkill.TYPE.WEAPON)
            arm.SkillActivation();
        (since, before) = (Time.Now, targets.Sum(static target => (double)target.maxHp - target.hp));
    }

    protected override void OnBegin()
    {
        label = new Label("", 28, Color.Hex("#BFF3FF"), 640);
        Host.Add(new SceneObject("Text", at: new(0, -5.2f), scale: 0.01f) { label });
        Host.Add(ship = new("Ship", Layers.Player, new(0, Low)) { new SpriteRenderer("run/ships/run/hull") { Size = new(0.9f), Order = 2 } });
        var asked = LaunchOptions.Current.Level;
        Take(asked / 10 - 1, Math.Clamp(asked % 10, 1, RaduvizoZSkill.MAX_LEVEL), isBoss: false);
    }

    protected override void OnFrame()
    {
        var step = (Input.Down(Key.Down) ? 1 : 0) - (Input.Down(Key.Up) ? 1 : 0);
        var wanted = level;
        for (var number = 1; number <= RaduvizoZSkill.MAX_LEVEL; number++)
            if (Input.Down(Key.D1 + number - 1))
                wanted = number;
        if (step != 0 || wanted != level || Input.Down(Key.B))
            Take(index + step, wanted, isBoss != Input.Down(Key.B));
        ship.Transform.Position = new(isBoss ? 0 : Way * MathF.Sin((float)(Time.Now - since) * 60 * Pace), Low);
        label.Text = $"{Arms[index].Name} {level}: {Dealt:0.0}";
    }

    void Place(bool isBoss)
    {
        foreach (var target in targets)
        {
            target.boss = false;
            PoolUtils.Despawn(target.Transform, false);
        }
        targets.Clear();
        for (var i = 0; i < (isBoss ? 1 : 15); i++)
        {
            var enemy = EnemyPages.Bring("EnemyNew", i % EnemyLooks.Count, isBoss ? new(0, 2.5f) : new(i % 5 * 1.3f - 2.6f, 1.4f + i / 5 * 1.2f), Transform, (int)Health);
            enemy.boss = isBoss;
            enemy.Transform.LocalScale = new(isBoss ? BossSize : 1);
            targets.Add(enemy);
        }
    }
}
