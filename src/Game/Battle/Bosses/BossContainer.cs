namespace Torvane;

/// <summary>The slot of a boss that fights with skills: how strong it is, and where it comes from. The slot ends with it.</summary>
public class BossContainer : Component
{
    public Template prefab;
    public float maxHp;
    public float bullSpeedMult = 1;
    public bool canHeal;

    protected override void OnBegin() => OnInit();

    public void OnInit()
    {
        var whole = prefab.Build();
        var boss = whole.InChildren<BaseBoss>(inactive: true);
        var enemy = boss.Get<Enemy>();
        enemy.maxHp = enemy.hp = maxHp;
        enemy.bossCon = this;
        foreach (var shot in boss.allShots)
            shot.SetSpeedMult(bullSpeedMult);
        boss.canHeal = canHeal;
        whole.Transform.SetParent(Transform, keepWorld: false);
    }
}
