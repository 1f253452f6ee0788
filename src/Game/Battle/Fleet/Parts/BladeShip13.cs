/*
 * Keeps a blade gliding beside ship 13 and chooses its picture. Gold, costume and skin compete for
 * the one sprite: the setters put their picture on it and fall back to SetSkin when they have
 * none. The blade switches itself off when the ship dies or is another, so something else must
 * enable it again.
 */
namespace Torvane;

/// <summary>A blade that flies beside ship 13, a little behind its moves. It goes with the ship, whatever ends that.</summary>
public sealed class BladeShip13 : Component
{
    static readonly Vector2 place = new(0.8f, 0.15f);

    public bool isLeft;
    public SpriteRenderer sprBlade;
    public Picture[] bladeSkin = [], bladeAug = [];     // by skin; the second ones with augments
    public Picture bladeGolden;
    public Animator anim;
    public SceneObject attackFx;
    public float speedMove = 0.15f;             // of the way that is left, in a sixtieth of a second
    public bool isGolden;
    public int costume;
    public Picture[] costumes = [];             // by costume

    /// <summary>
    /// The left blade mirrors only the X of place. This needs a living PlayerController.
    /// </summary>
    Vector2 Anchor => PlayerController.Instance.mTransform.Position + place with { X = isLeft ? -place.X : place.X };

    public void SetSkin()
    {
        var skin = ItemManager.GetSpaceshipSkinIndex(13);
        // The augmented picture needs an entry for this skin; otherwise the plain list serves,
        // where a skin past the end takes the last picture. That list must not be empty.
        sprBlade.Picture = WKShipSkin.instance is { shipIndex: Ship13, isAugmented: true } && bladeAug.ElementAtOrDefault(skin) is { } bright
            ? bright
            : bladeSkin[Math.Min(skin, bladeSkin.Length - 1)];
    }

    public void ChangeGolden(bool isChange)
    {
        isGolden = isChange;
        if (isChange && bladeGolden != null)
            sprBlade.Picture = bladeGolden;
        else
            SetSkin();
    }

    public void SetCostume(int costumeSelect)
    {
        costume = costumeSelect;
        if (costumeSelect < 1 || costumes.ElementAtOrDefault(costumeSelect) is not { } picture)
            SetSkin();
        else
            sprBlade.Picture = picture;
    }

    public void BladeAttackAnim()
    {
        anim.Pull("Attack");
        // Off and on again restarts an effect that is still running from the last attack.
        attackFx.SetActive(false);
        attackFx.SetActive(true);
    }

    protected override void OnEnabled()
    {
        // A golden or costumed blade keeps its picture through being switched off and on.
        if (!isGolden && costume < 1)
            SetSkin();
        // It starts in place, not gliding in from where it was left.
        Transform.Position = Anchor;
    }

    protected override void OnFrame()
    {
        if (Player.Instance is not { IsDeath: false } ship || ship.GetTypeShip() != Ship13)
        {
            Host.SetActive(false);
            return;
        }
        // At 60 frames a second it closes 0.15 of the gap per frame, at 30 it closes 0.3. The
        // clamp keeps a long frame from overshooting.
        Transform.Position += (Anchor - Transform.Position) * Math.Clamp(speedMove * 60 * Time.Delta, 0, 1);
    }
}
