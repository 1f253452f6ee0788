namespace Torvane;

/// <summary>Falls into the roguelite battle with new skills.</summary>
[StandIn]
public partial class RaduvizoZSkillBox : Component
{
    public void SetBoxType(int type) { }
    public void PlayAnimation(int code) { }
}
