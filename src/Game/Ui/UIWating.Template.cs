/*
 * Builds a sheet that holds the UIWating component and its sign.
 */
namespace Torvane;

public partial class UIWating
{
    [Template("PopUps/UIWating")]
    static SceneObject Build() => new Sheet("UIWating") { new UIWating(), new WaitSign() }.Host;
}
