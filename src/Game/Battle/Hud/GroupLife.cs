/*
 * Shows the first icons of the row up to the given count and hides the rest; zero hides them all.
 */
namespace Torvane;

/// <summary>A row of lives.</summary>
public class GroupLife : Component
{
    public SceneObject[] lifes = [];

    public void UpdateLife(int life)
    {
        for (var i = 0; i < lifes.Length; i++)
            lifes[i].SetActive(i < life);
    }
}
