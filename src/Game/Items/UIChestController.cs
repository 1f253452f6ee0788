/*
 * Gives access through a shared instance to a close button and four panels about the chests; the
 * methods that close them have no effect.
 */
namespace Torvane;

/// <summary>The chests of the spin popup.</summary>
[StandIn]
public partial class UIChestController : Component
{
    public static UIChestController instance;

    public Button btnCloseItem;
    public SceneObject aboutNormal, aboutEpic, aboutMythical, aboutGear;

    public void ClickClose() { }
    public void CloseAboutNormal() { }
    public void CloseAboutEpic() { }
    public void CloseAboutMythical() { }
    public void CloseAboutGear() { }
}
