/*
 * Strikes the nearest enemy with lightning that leaps on to others near it. SkillActivation works
 * out the whole tree of victims at once: ConnectEnemyPosition grows it from the first one, and
 * Traverse then sets a timer for each leap. Enemies may fall between planning and striking, so
 * Leap and DealDamage ask IsThere again. The list targets is scratch space for each search, while
 * attackedEnemy holds all who are in the tree.
 */
using Torvane.Torm.Utilitys.Data;
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>One bolt, then friends of friends.</summary>
public sealed class SpreadThunderSkill : TimedSkill
{
    const int MostSeen = 50;
    const float INIT_CHECK_RADIOS = 12, EXIST_THUNDER_TIME = 0.18f;

    /// <summary>By level: how many enemies, and how many each one passes it on to.</summary>
    static readonly (int Targets, int Spread)[] rows = [(8, 1), (8, 1), (12, 1), (16, 1), (24, 2), (36, 2)];

    readonly TargetDetection<IDamageable> targetDetection = new([ENEMY_LAYER], null, MostSeen);
    readonly List<IDamageable> targets = [], attackedEnemy = [];

    public override int Id => 10;

    public override void SkillActivation()
    {
        base.SkillActivation();
        targetDetection.CheckTargets(Ship, INIT_CHECK_RADIOS, targets);
        if (Nearest(Ship, targets) is not { } first)
            return;
        attackedEnemy.Clear();
        attackedEnemy.Add(first);
        var root = new Node<IDamageable> { Data = first };
        ConnectEnemyPosition(root);
        Bolt(characterTF, first.Transform, EXIST_THUNDER_TIME, () => DealDamage(first));
        var depth = 1;
        // The lambda reads the same depth that Traverse gets by reference, and the delay is worked
        // out during the visit, not when the timer runs out.
        root.Traverse(node =>
        {
            if (node.Parent != null)
                Later(depth * EXIST_THUNDER_TIME, () => Leap(node.Parent.Data, node.Data));
        }, ref depth);
    }

    static bool IsThere(IDamageable target) => target is Component { IsDestroyed: false, Host.Active: true } && target.Hp > 0;

    /// <summary>From the first one on to all whom it will reach, generation by generation.</summary>
    void ConnectEnemyPosition(Node<IDamageable> root)
    {
        // The first enemy counts towards most. At level 4, with enough enemies in reach, the
        // generations are 1, 2, 4, 8 and then 9, which makes 24; the queue fills each generation
        // before the next.
        var (most, spread) = rows[SkillLevel];
        Queue<Node<IDamageable>> visitingNodes = new([root]);
        while (visitingNodes.TryDequeue(out var node))
        {
            var room = spread;
            targetDetection.CheckTargets(node.Data.Transform.Position, SkillData.AOERange, targets);
            foreach (var target in targets)
            {
                if (room == 0 || attackedEnemy.Count >= most)
                    break;
                // One who is in the tree already is passed over without using up room, so nobody
                // is struck twice and the tree has no loops.
                if (!attackedEnemy.AddDistinct(target))
                    continue;
                room--;
                var next = new Node<IDamageable> { Data = target };
                node.InsertChildNode(next);
                visitingNodes.Enqueue(next);
            }
        }
    }

    /// <summary>
    /// A fallen link does not break the chain, because each leap has its own timer. Without a
    /// living start there is no bolt to draw, and the damage comes at once.
    /// </summary>
    void Leap(IDamageable from, IDamageable to)
    {
        if (!IsThere(to))
            return;
        // Who has fallen meanwhile may be somebody else by now.
        if (IsThere(from))
            Bolt(from.Transform, to.Transform, EXIST_THUNDER_TIME, () => DealDamage(to));
        else
            DealDamage(to);
    }

    void DealDamage(IDamageable target)
    {
        if (!IsThere(target))
            return;
        // Chance decides only about ZAP, which carries the damage; the crackle and the sound come
        // either way.
        if (Utilities.PercentRandom(Chance))
            Bring(target, EFFECT.ZAP, 1, SkillData.Damage);
        Crackle(target.Transform);
        SoundManager.Instance.PlaySoundFx("Zap", 0.6f, 0.04f, 1.3f);
    }

    [Template("Run/SpreadThunder")]
    static SceneObject Build() => SkillParts.Arm(new SpreadThunderSkill { acFire = ["Run Thunder"] }, null);
}
