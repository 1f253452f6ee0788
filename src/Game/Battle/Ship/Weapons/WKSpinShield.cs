/*
 * Turns the ring of shields and destroys the enemy bullets within reach of each active one, frame
 * by frame. SetNumShields decides how many of them are shown and checked.
 */
namespace Torvane;

/// <summary>Shields that circle round the ship. Enemy bullets break on them.</summary>
public class WKSpinShield : Component
{
    const float Turn = 150, Reach = 0.42f;

    public int numShields = 2;
    public SceneObject[] shields = [];

    readonly List<Hit> hits = [];

    public void SetNumShields(int num)
    {
        numShields = num;
        for (var i = 0; i < shields.Length; i++)
            shields[i].SetActive(i < num);
    }

    protected override void OnFrame()
    {
        Transform.LocalRotation += Turn * Time.Delta;
        // The smaller number counts: asking for 5 with three shields in the array checks three,
        // and none are checked while it is empty.
        for (var i = 0; i < Math.Min(numShields, shields.Length); i++)
        {
            Physics.OverlapCircle(shields[i].Transform.Position, Reach, Layers.Mask(Layers.EnemyBullet), hits);
            foreach (var hit in hits)
                if (hit.Object.Get<EBull>() is { canIgnoreDestroyers: false } bullet)
                    bullet.DestroyByDestroyer();
        }
    }
}
