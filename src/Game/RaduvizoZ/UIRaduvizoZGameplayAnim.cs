namespace Torvane;

/// <summary>The moving parts of the mode's screen in battle.</summary>
[StandIn]
public partial class UIRaduvizoZGameplayAnim : Component
{
    public enum ANIM { NONE, TOPBAR_SHOW, TOPBAR_HIDE, PLAYER_HP_REVEIVING_DAMAGE, PLAYER_ARMOR_REVEIVING_DAMAGE, ARMOR_SHOW, ARMOR_HIDE }
}
