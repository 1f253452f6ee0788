/*
 * Each time it is enabled, difficultLevelBoss 1 to 3 picks a name; any other value leaves the
 * label unchanged.
 */
namespace Torvane;

/// <summary>Names the difficulty of a boss battle.</summary>
public class ModeTxt : Component
{
    static readonly string[] names = ["btn_easy", "btn_medium", "btn_hard"];

    protected override void OnEnabled()
    {
        if (names.ElementAtOrDefault(GameManager.difficultLevelBoss - 1) is { } name)
            Get<Label>().Text = Text("title_mode", Text(name));
    }
}
