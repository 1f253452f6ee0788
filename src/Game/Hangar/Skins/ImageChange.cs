namespace Torvane;

/// <summary>
/// Shows one picture out of a list, on an image or a sprite: a skin, an enemy's variant, a button that is on or off. The direct children
/// that have a list of their own can be switched along.
/// </summary>
public class ImageChange : Component
{
    const float BlinkTime = 0.3f;

    public WKShipSkinController wkSkin;    // changes the whole ship instead
    public List<Picture> listSprite = [];
    public List<Picture> listSpriteAug = [];
    public bool checkAug;                  // an augmented ship skin has pictures of its own
    public bool anim;
    public bool checkSkinSpaceship;        // shows the player's skin of ship indexCheck
    public int indexCheck;
    public bool isForceEvolve;             // shows indexEvolveSkin
    public int indexEvolveSkin;
    public bool notUi;
    public Label title;
    public List<string> listName = [];

    public Transform mTransform;
    public SpriteRenderer mSpriteRenderer;
    public Image tmp;

    protected override void OnWake()
    {
        mTransform = Transform;
        if (tmp == null)
            tmp = Get<Image>();
        mSpriteRenderer = Get<SpriteRenderer>();
    }

    protected override void OnEnabled()
    {
        if (checkSkinSpaceship)
            UpdateSkinSpaceship(indexCheck);
        if (isForceEvolve)
            ChangeAll(indexEvolveSkin, !notUi);
        if (anim)
            Cancel(ChangeAnim);
    }

    public void ChangeImage(int index)
    {
        if (mSpriteRenderer == null)
            return;
        var augmented = checkAug && index < listSpriteAug.Count && WKShipSkin.instance.OrNull() is { isAugmented: true } ? listSpriteAug[index] : null;
        mSpriteRenderer.Picture = augmented ?? listSprite[index];
    }

    /// <param name="navetiveSize">The image takes the picture's own size.</param>
    public void ChangeImageUI(int ind, bool navetiveSize)
    {
        if (tmp == null || ind >= listSprite.Count)
            return;
        tmp.On = listSprite[ind] != null;
        if (!tmp.On)
            return;
        tmp.Picture = listSprite[ind];
        if (navetiveSize)
            tmp.SetNativeSize();
    }

    public void ChangeAll(int index, bool UI)
    {
        if (wkSkin != null)
        {
            wkSkin.ChangeSkin(index, -1);
            return;
        }
        Change(index, UI);
        foreach (var child in Transform)
            child.Host.Get<ImageChange>()?.Change(index, UI);
    }

    public void UpdateSkinSpaceship(int index)
    {
        if (index is < 1 or > GameManager.ShipCount)
            return;
        var skin = ItemManager.GetSpaceshipSkinIndex(index);
        ChangeAll(skin, !notUi);
        if (title != null)
            title.Text = listName[skin];
    }

    /// <summary>Tints it and its direct children.</summary>
    public void SetColorAll(Color color)
    {
        mSpriteRenderer?.Color = color;
        foreach (var child in Transform)
            child.Host.Get<SpriteRenderer>()?.Color = color;
    }

    public void SetDefautColor() => SetColorAll(Color.White);

    /// <summary>Blinks between its second and its first picture, until <see cref="StopFade"/>.</summary>
    public void Fade() => FadeIn();

    public void StopFade() => CancelAll();

    public void FadeIn()
    {
        ChangeImage(1);
        After(BlinkTime, FadeOut);
    }

    public void FadeOut()
    {
        ChangeImage(0);
        After(BlinkTime, FadeIn);
    }

    public SpriteRenderer GetSpriteRenderer() => mSpriteRenderer;

    public void ChangeAnim() { }

    void Change(int index, bool ui)
    {
        if (ui)
            ChangeImageUI(index, false);
        else
            ChangeImage(index);
    }
}
