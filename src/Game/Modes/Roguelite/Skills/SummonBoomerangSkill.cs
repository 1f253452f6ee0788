/*
 * Lets blades grow beside the ship, swing out to a wide circle, and shrink back in. Plan times
 * Appear, BeginPhase, EndPhase and StopActivation by the skill's data. The blades are children of
 * one parent, which Circle moves in each physics step, so the tweens need only change their place
 * and scale within it. All six exist from the start, and the level decides how many are shown.
 */
namespace Torvane;

/// <summary>Blades that circle the ship like moons.</summary>
public sealed class SummonBoomerangSkill : TimedSkill
{
    const float Near = 1, Far = 3.5f, moveTime = 1, Small = 0.3f, Whirl = 720;

    public SceneObject parentBoomerangsTF;
    public Transform[] boomerangs = [];

    /// <summary>
    /// Two blades at levels 0 and 1, six at level 5, which is all that Build makes. A higher count
    /// would run past the array in MoveAll.
    /// </summary>
    int numOfBoomerang => Math.Max(1, SkillLevel) + 1;

    protected override void Prepare()
    {
        // The blades are not among the kinds given to Arm, so each one's trigger is hooked up
        // directly.
        foreach (var blade in boomerangs)
            blade.Host.Get<Collide2DModule>()._OnTriggerEnter2D = (other, _, _) => Hit(other, IDamageable.HitImpactType.Laser);
    }

    protected override void Plan()
    {
        At(0, Appear);
        At(SkillData.WaitTime, BeginPhase);
        At(SkillData.WaitTime + SkillData.ExistTime, EndPhase);
        At(SkillData.WaitTime + SkillData.ExistTime + moveTime, StopActivation);
    }

    public override void BeginPhase() => MoveAll(Far, 1);

    public override void EndPhase() => MoveAll(Near, 0);

    protected override void StopActivation()
    {
        base.StopActivation();
        foreach (var blade in boomerangs)
        {
            Tweens.Stop(blade);
            blade.Host.SetActive(false);
        }
        parentBoomerangsTF.SetActive(false);
    }

    protected override void OnPhysicsStep()
    {
        if (!parentBoomerangsTF.ActiveSelf)
            return;
        Circle(parentBoomerangsTF.Transform);
        foreach (var blade in boomerangs)
            blade.LocalRotation += Whirl * Time.Delta;
    }

    Vector2 Way(int i)
    {
        // The first blade stands straight above and the rest follow clockwise: of four, the second
        // is at 90 degrees, (1, 0). The division is between whole numbers, and comes out even for
        // 2 to 6 blades.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(360 / numOfBoomerang * i));
        return new(sin, cos);
    }

    void Appear()
    {
        parentBoomerangsTF.SetActive(true);
        // Goes through all blades, not just those in use, so that the spare ones are surely
        // hidden. Each starts at scale zero and grows until BeginPhase.
        for (var i = 0; i < boomerangs.Length; i++)
        {
            Tweens.Stop(boomerangs[i]);
            (boomerangs[i].LocalPosition, boomerangs[i].LocalScale) = (Way(i) * Near, default);
            boomerangs[i].Host.SetActive(i < numOfBoomerang);
            boomerangs[i].ScaleTo(Small, SkillData.WaitTime);
        }
    }

    void MoveAll(float distance, float scale)
    {
        for (var i = 0; i < numOfBoomerang; i++)
        {
            boomerangs[i].LocalMoveTo(Way(i) * distance, moveTime);
            boomerangs[i].ScaleTo(scale, SkillData.WaitTime);
        }
    }

    [Template("Run/SummonBoomerang")]
    static SceneObject Build()
    {
        const int Most = 6;
        var skill = new SummonBoomerangSkill { parentBoomerangsTF = new("Blades", active: false), boomerangs = new Transform[Most], acFire = ["Run Blades"] };
        for (var i = 0; i < Most; i++)
        {
            var blade = SkillParts.Toucher("Blade", new CircleCollider(0.45f), new SpriteRenderer("ships/skills/blade") { Size = new(0.95f), Order = 6 });
            skill.boomerangs[i] = blade.Transform;
            skill.parentBoomerangsTF.Add(blade);
        }
        var arm = SkillParts.Arm(skill, null);
        arm.Add(skill.parentBoomerangsTF);
        return arm;
    }
}
