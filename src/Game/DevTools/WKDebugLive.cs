/*
 * Hangs a small health label on an enemy and keeps its number up to date. ShowEnemyHP adds the
 * display, which finds its enemy among its parents on waking and reads its health late in each
 * frame.
 */
namespace Torvane;

/// <summary>The developers' displays in a running battle.</summary>
public sealed class WKDebugLive : WKSingleton<WKDebugLive>
{
    /// <summary>It stands above the enemy, and goes with it.</summary>
    public void ShowEnemyHP(Enemy enemy)
    {
        // Repeated calls for the same enemy leave it with one display.
        if (enemy.Host.InChildren<EnemyHealth>() == null)
            enemy.Host.Add(EnemyHealth.Build());
    }

    [Template("WK/WKDebugLive")]
    static SceneObject Build() => new("Live") { new WKDebugLive() };

    sealed class EnemyHealth : Component
    {
        Label text;
        Enemy enemy;
        int shown = -1;

        public static SceneObject Build() => new("Health", at: new(0, 0.6f))
        {
            new EnemyHealth(), new SceneObject("Text", scale: 0.01f) { new Label("", 26, Ink.Gold, 200, 30) { Outline = 3 } },
        };

        protected override void OnWake() => (text, enemy) = (Host.InChildren<Label>(), InParents<Enemy>());

        protected override void OnLateFrame()
        {
            Transform.Rotation = 0;
            // Rounded up, so 0.3 still shows as 1, and the text is rewritten only when the whole
            // number changes.
            if ((int)MathF.Ceiling(enemy.hp) is var left && left != shown)
                text.Text = $"{shown = left}";
        }
    }
}
