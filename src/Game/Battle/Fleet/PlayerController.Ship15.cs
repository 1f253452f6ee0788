namespace Torvane;

/// <summary>Ship 15: what each of its weapons carries. Its skin decides when they fire.</summary>
public partial class PlayerController
{
    const int AbyssalSkin = 2;

    /// <summary>The more the player aims himself, the stronger it is.</summary>
    public float GetDmg15(int level)
    {
        var config = ShipConfig.instance;
        var isNearHole = ItemManager.GetSpaceshipSkinIndex(15) == AbyssalSkin && Spaceship15.instance is { isShowingBlackhole: true };
        return SkinWeaponDamage(15, level, bullet15MainDamage, config.s15EvoM) * config.s15ADM[Spaceship15.autoMode] * (isNearHole ? config.s15k2BADM : 1);
    }

    public float GetDmg15_Satellite(int level) => GetDmg15(level) * ShipConfig.instance.s15SatM;

    public float GetDmg15_Laser(int level) => WithTalent(GetDmg15(level)) * ShipConfig.instance.s15LaserM;

    public float GetDmg15_Exp(int level) => WithTalent(GetDmg15(level)) * ShipConfig.instance.s15ExpM;
}
