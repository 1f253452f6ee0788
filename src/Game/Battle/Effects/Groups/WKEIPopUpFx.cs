namespace Torvane;

/// <summary>The picture of an expert item, where it has worked.</summary>
public class WKEIPopUpFx : Component
{
    public Animator anim;
    public Particles psIcon;

    public void SetIcon(ExpertItemId id)
    {
        if (ExpertItemCatalogue.Items.Find(item => item.itemId == id) is { } item)
            SetIcon(item.icon);
    }

    public void SetIcon(Picture icon) => psIcon.Picture = icon;
}
