namespace Torvane;

/// <summary>The picture of a hidden enemy breaks through like a bad signal where it is about to return.</summary>
public sealed class Flicker : Component
{
    public const float Length = 0.5f;

    const int Order = 32;                         // over the sign that announces it

    readonly Look signal = new() { FlashColor = Color.Hex("#B8F4FF"), Glitch = Glitch.Full with { Amount = 0.9f } };
    readonly SpriteRenderer[] parts = new SpriteRenderer[3];
    Tween light;

    [Template("Pools/EnemyFlicker")]
    static SceneObject Template()
    {
        var flicker = new Flicker();
        var made = new SceneObject("EnemyFlicker") { flicker, new EffectRelease { time = Length } };
        for (var i = 0; i < flicker.parts.Length; i++)
            made.Add(new SceneObject("Part") { (flicker.parts[i] = new() { Order = Order, Look = flicker.signal }) });
        return made;
    }

    public void Show(Enemy enemy)
    {
        Transform.LocalScale = enemy.Transform.LocalScale;
        Copy(enemy.sprBody, parts[0], default);
        Copy(enemy.sprLeft, parts[1], enemy.sprLeft.Transform.LocalPosition);
        Copy(enemy.sprRight, parts[2], enemy.sprRight.Transform.LocalPosition);
    }

    protected override void OnEnabled() => light = Tweens.Drive(this, 0, 1, Length, Burn).With(Ease.Linear);

    protected override void OnDisabled() => light.Stop();

    /// <summary>It comes in three bursts, each longer and brighter than the last.</summary>
    void Burn(float time)
    {
        var burst = time * 3 % 1;
        signal.Flash = 0.6f * (1 - burst);
        foreach (var part in parts)
            part.Alpha = burst < 0.5f + time * 0.4f ? 0.6f + time * 0.4f : 0;
    }

    static void Copy(SpriteRenderer from, SpriteRenderer to, Vector2 at) =>
        (to.Picture, to.FlipX, to.Size, to.Transform.LocalPosition) = (from.Picture, from.FlipX, from.Size, at);
}
