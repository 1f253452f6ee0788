namespace Torvane;

/// <summary>The gun of the ship. It is on board from the start, at level 1.</summary>
public abstract class WeaponSkill(params float[] power) : TimedSkill
{
    /// <summary>None on the range, and where a drone carries the weapon.</summary>
    ShipTransformController hull;

    public sealed override TYPE SkillType => TYPE.WEAPON;

    public override void Initialize(Transform characterTF)
    {
        base.Initialize(characterTF);
        hull = characterTF.Host.InChildren<ShipTransformController>();
        SkillLevel = 1;
    }

    public override void SkillActivation()
    {
        base.SkillActivation();
        hull?.PlayAnim(ShipTransformController.ANIM.FIRE);
    }

    /// <summary>The first level has the power of none.</summary>
    protected override void SetLevel(int level) => amplifyDamage = power[Math.Max(0, level - 1)];

    /// <summary>The part of the chance in its figures that each level has.</summary>
    protected float ChanceOf(float first, float step = 0.05f) => Chance * (first + step * Math.Max(0, SkillLevel - 1));

    protected override void StopActivation()
    {
        base.StopActivation();
        objCon?.ResetContainer(ObjectContainer.RESET_ACTION.SET_ACTIVE_FALSE);
    }
}
