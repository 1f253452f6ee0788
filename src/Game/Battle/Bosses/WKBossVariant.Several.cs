/*
 * Builds the bosses on the first call, and on later calls only tunes and places them again. Each
 * in turn becomes instObject, because ApplyDifficult and the helpers work on that field. Exactly
 * two controllers are made siblings and may share a sleeping clone. The bosses and the clone go
 * into lstInstObjs, and the slot ends when none of them is active.
 */
namespace Torvane;

/// <summary>Two or more bosses side by side.</summary>
public partial class WKBossVariant
{
    const float WiderBar = 1.3f;

    public Vector2 duoBoss_posOffset = new(1, 0);
    public float duoBoss_posMult = 0.6f;   // draws their waypoints nearer to the middle

    void ApplySeveral()
    {
        instObjects ??= new SceneObject[spawnCount];
        var depth = 0;
        for (var i = 0; i < instObjects.Length; i++)
        {
            var isNew = instObjects[i] == null;
            if (isNew)
                instObjects[i] = prefab.Build();
            instObject = instObjects[i];
            // Comes before the position and colour below, since it sets both itself and would undo
            // them.
            ApplyDifficult(false);
            // Of three bosses, one goes left and two go right.
            var isLeft = i < instObjects.Length / 2;
            instObject.Transform.Position = duoBoss_posOffset with { X = isLeft ? -duoBoss_posOffset.X : duoBoss_posOffset.X };
            if (FindController(instObject) is { } boss)
                boss.SetColorChangeAmount(isLeft ? 1 : 0);
            // What follows changes values relative to themselves, so a second pass would turn a
            // factor of 0.6 into 0.36.
            if (!isNew)
                continue;
            DrawWaypointsIn();
            SendBack(i, ref depth);
            lstInstObjs.Add(instObject);
        }
        bossCtrls = [.. instObjects.Select(FindController).Where(static boss => boss != null)];
        if (bossCtrls is [var first, var second])
            Pair(first, second);
    }

    void DrawWaypointsIn()
    {
        if (instObject.InChildren<BossMove>(inactive: true) is not { } mover)
            return;
        foreach (var point in mover.listtranform)
            point.LocalPosition *= new Vector2(duoBoss_posMult, 1);
    }

    /// <summary>All of a later boss lies behind all of the first.</summary>
    void SendBack(int index, ref int depth)
    {
        var sprites = instObject.AllInChildren<SpriteRenderer>(inactive: true);
        // If the first boss has orders 3 to 7, depth is 5, and the second moves to -2 to 2. The
        // caller keeps depth for the later bosses.
        if (index == 0)
            depth = sprites.Count == 0 ? 0 : sprites.Max(static sprite => sprite.Order) - sprites.Min(static sprite => sprite.Order) + 1;
        foreach (var sprite in sprites)
            sprite.Order -= index * depth;
    }

    void Pair(WKBossController first, WKBossController second)
    {
        first.sibling = second;
        second.sibling = first;
        if (!first.grief_restoration)
            return;
        // ApplyDifficult tunes instObject, so the clone takes that field until the end, when the
        // last boss is put back.
        var last = instObject;
        var isNew = first.grief_clone == null;
        instObject = isNew ? prefab.Build() : first.grief_clone;
        // Put to sleep before it is hung below the slot, so that it does not wake with the wave.
        if (isNew)
            instObject.SetActive(false);
        ApplyDifficult(false);
        if (isNew)
            SetUpClone(instObject);
        first.grief_clone = second.grief_clone = instObject;
        instObject = last;
    }

    /// <summary>Waits for one of the pair to die, and then takes the other's place.</summary>
    void SetUpClone(SceneObject clone)
    {
        if (clone.InChildren<BossMove>(inactive: true) is { } mover)
            mover.hasStartMove = false;
        if (FindController(clone) is { hpBossContainer: { } bar })
            bar.LocalScale *= new Vector2(WiderBar, 1);
        lstInstObjs.Add(clone);
    }
}
