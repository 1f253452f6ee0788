namespace Torvane;

/// <summary>
/// The firing range of the roguelite mode: one arm, a ship that sways as a pilot does, and targets
/// that never die. The up and down keys change the arm, 1 to 5 its level, and B what it fires at.
/// "--level 23" is the second arm at level 3; until something is chosen, all show themselves in turn.
/// </summary>
public sealed class ArmRange : Component
{
    const float Health = 1e6f, BossSize = 1.5f, Way = 2, Pace = 0.04f, Low = -4, Amid = 2.5f, Turn = 6;

    /// <summary>All that fire, by name.</summary>
    public static readonly Template[] Arms = [.. Content.All("Run/").OrderBy(static arm => arm.Name, StringComparer.Ordinal)];

    /// <summary>As loose as a wave is when half of it has fallen; and a boss of three parts.</summary>
    static readonly Vector2[] crowd = [.. Enumerable.Range(0, 9).Select(static i => new Vector2(i % 3 * 2.2f - 2.8f + i / 3 * 0.7f, 1 + i / 3 * 1.5f))], boss =
    [
        new(0, 1.6f), new(-1.1f, 2.5f), new(1.1f, 2.5f), new(0, 3),
    ];

    /// <summary>The ship flies among the targets: some arms reach only who comes near.</summary>
    public bool isAmid;

    readonly List<Enemy> targets = [];
    SceneObject ship;
    Label label;
    int index, level = 1;
    bool isBoss, isChosen;
    double since, before;

    public RaduvizoZSkill Arm { get; private set; }

    /// <summary>All damage that the present targets have taken.</summary>
    public double Lost => targets.Sum(static target => (double)target.maxHp - target.hp);

    /// <summary>Damage a second since the arm was taken up, in units of the ship's attack.</summary>
    public double Dealt => (Lost - before) / Math.Max(0.01, Time.Now - since) / ShipStatsManager.Instance.TotalATK;

    public static SceneObject Build() => new("Range")
    {
        new StarBackground(), new SceneObject("Battle") { new Field { Mode = BattleMode.Of(GamePlayMode.RaduvizoZ) } }, Content.Load("Battle/Walls").Build(), new ArmRange(),
    };

    public void Take(int index, int level, bool isBoss)
    {
        Arm?.Stop();
        Arm?.Host.DestroyNow();
        if (targets.Count == 0 || isBoss != this.isBoss)
            Place(isBoss);
        (this.index, this.level, this.isBoss) = ((index + Arms.Length) % Arms.Length, level, isBoss);
        PlaceShip(0);
        Arm = Arms[this.index].Make<RaduvizoZSkill>(parent: Transform);
        Arm.Initialize(ship.Transform);
        if (Arm.SkillLevel != level)
            Arm.SkillLevel = level;
        Arm.SkillExecute();
        if (Arm.SkillType != RaduvizoZSkill.TYPE.WEAPON)
            Arm.SkillActivation();
        (since, before) = (Time.Now, Lost);
    }

    protected override void OnBegin()
    {
        label = new Label("", 28, Color.Hex("#BFF3FF"), 640);
        Host.Add(new SceneObject("Text", at: new(0, -5.2f), scale: 0.01f) { label });
        Host.Add(ship = new("Ship", Layers.Player, new(0, Low)) { new SpriteRenderer("run/ships/run/hull") { Size = new(0.9f), Order = 2 } });
        var asked = LaunchOptions.Current.Level;
        isChosen = asked > 0;
        Take(Math.Max(0, asked / 10 - 1), isChosen ? asked % 10 : RaduvizoZSkill.MAX_LEVEL, isBoss: false);
    }

    protected override void OnFrame()
    {
        var step = (Input.Down(Key.Down) ? 1 : 0) - (Input.Down(Key.Up) ? 1 : 0);
        var wanted = level;
        for (var number = 1; number <= RaduvizoZSkill.MAX_LEVEL; number++)
            if (Input.Down(Key.D1 + number - 1))
                wanted = number;
        if (step != 0 || wanted != level || Input.Down(Key.B))
        {
            isChosen = true;
            Take(index + step, wanted, isBoss != Input.Down(Key.B));
        }
        else if (!isChosen && Time.Now - since > Turn)
            Take(index + 1, level, isBoss);
        PlaceShip((float)(Time.Now - since));
        label.Text = $"{Arms[index].Name} {level}: {Dealt:0.0}";
    }

    void PlaceShip(float time) => ship.Transform.Position = new(isBoss ? 0 : Way * MathF.Sin(time * 60 * Pace), isAmid ? Amid : Low);

    void Place(bool isBoss)
    {
        foreach (var target in targets)
        {
            target.boss = false;
            PoolUtils.Despawn(target.Transform, false);
        }
        targets.Clear();
        var places = isBoss ? boss : crowd;
        for (var i = 0; i < places.Length; i++)
        {
            var enemy = EnemyPages.Bring("EnemyNew", i % EnemyLooks.Count, places[i], Transform, (int)Health);
            enemy.boss = isBoss;
            enemy.Transform.LocalScale = new(isBoss ? BossSize : 1);
            targets.Add(enemy);
        }
    }
}
