namespace Torvane;

/// <summary>The look of a shot of ship 13: with the weapon's level slivers join a heavy one.</summary>
public sealed class BulletShip13 : Component
{
    const float MainSize = 0.73f, SubSize = 0.35f;

    /// <summary>From which weapon level on each sliver is there.</summary>
    static readonly int[] fromLevel = [1, 4, 8];

    public bool isMainBull;
    public List<SceneObject> bulletSub = [];

    protected override void OnEnabled()
    {
        Transform.LocalScale = new(isMainBull ? MainSize : SubSize);
        if (PlayerController.Instance is not { } gun)
            return;
        for (var i = 0; i < bulletSub.Count; i++)
            bulletSub[i].SetActive(gun.super || gun.levelBull >= fromLevel[i]);
    }
}
