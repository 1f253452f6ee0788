namespace Torvane;

/// <summary>
/// One crown for two regents: only who wears it can be hurt. Whenever a part of his health is gone it swings over to the other, low through the field where
/// the ship is; lines show its way, and then lightning runs along them. The last regent keeps it, and has four hands.
/// </summary>
sealed class SharedCrown : Component
{
    const float Warns = 1.4f, Burns = 0.9f, Low = -4.4f, HalfWidth = 2.8f;

    static readonly Color ink = Color.Hex("#FF7AE8");

    public WKBossController boss;
    public SceneObject crown, hands;

    /// <summary>Into so many parts the health of each is divided.</summary>
    public int parts = IsUrgent ? 2 : 5;

    int crossed;
    bool isWorn, isCrossing;

    /// <summary>A clock runs on while nobody can be hurt. The crown crosses less often then, and who wears it is hurt more.</summary>
    static bool IsUrgent => BattleMode.Current.HasClock;

    SharedCrown Other => boss.sibling != null ? boss.sibling.Get<SharedCrown>() : null;

    protected override void OnBegin()
    {
        hands.SetActive(boss.sibling == null);
        Wear(Other is not { isWorn: true });
    }

    protected override void OnFrame()
    {
        if (!isWorn || isCrossing || boss.hp <= 0 || Other is not { boss.hp: > 0 } other)
            return;
        var lost = (int)((1 - boss.hp / boss.maxHp) * parts);
        if (lost <= crossed)
            return;
        crossed = lost;
        Run(Cross(other));
    }

    void Wear(bool isOn)
    {
        isWorn = isOn;
        crown.SetActive(isOn);
        boss.SetDmgTakenMult(!isOn ? 0 : IsUrgent ? 1.5f : 1);
    }

    IEnumerator<Wait> Cross(SharedCrown other)
    {
        isCrossing = true;
        boss.SetDmgTakenMult(0);
        var ship = PlayerController.Instance != null ? PlayerController.Instance.Transform.Position.X : 0;
        Vector2 from = crown.Transform.Position, to = other.crown.Transform.Position, turn = new(Math.Clamp(ship, -HalfWidth, HalfWidth), Low);
        SceneObject[] signs = [Sign(from, turn), Sign(to, turn)];
        yield return Warns;

        SceneObject[] bolts = [Bolt(from, turn), Bolt(to, turn)];
        SoundManager.instance.PlaySoundFx("Thunder Strike");
        crown.Transform.MoveAlong([turn, to], Burns, smooth: false);
        yield return Burns;
        foreach (var part in signs.Concat(bolts))
            part.Destroy();
        crown.Transform.LocalPosition = MaskedRegent.CrownPlace;
        isCrossing = false;
        Wear(false);
        other.Wear(true);
    }

    SceneObject Sign(Vector2 from, Vector2 to)
    {
        var sign = Warnings.Line(Vector2.Distance(from, to), ink, from: 0.5f);
        sign.Transform.Position = from;
        sign.Transform.Rotation = WKUtils.Get2DRotationToward(to, from) + 180;
        return Bring(sign);
    }

    SceneObject Bolt(Vector2 from, Vector2 to)
    {
        var bolt = Bring(GateMiniBosses.Thunder("Way", hurts: true, out var thunder));
        thunder.Setup(from, to);
        return bolt;
    }

    /// <summary>They go with the pair, however that ends.</summary>
    SceneObject Bring(SceneObject part)
    {
        part.Place();
        part.Transform.SetParent(boss.Transform.Parent);
        part.SetActive(true);
        return part;
    }
}
