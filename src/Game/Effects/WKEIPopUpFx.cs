namespace Torvane;

/// <summary>The picture of an expert item, where it has worked.</summary>
[StandIn]
public partial class WKEIPopUpFx : Component
{
    public Animator anim;
    public Particles psIcon;

    public void SetIcon(ExpertItemId id) { }
    public void SetIcon(Picture icon) => psIcon.Picture = icon;
}
