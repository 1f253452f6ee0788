namespace Torvane;

/// <summary>Shows one picture out of a list, here and on the children that have a list of their own.</summary>
public class ImageChange : Component
{
    public List<Picture> listSprite = [], listSpriteAug = [];
    public bool checkAug;                  // an augmented ship skin has pictures of its own
    public bool anim;
    public bool checkSkinSpaceship;
    public int indexCheck;
    public bool isForceEvolve;
    public int indexEvolveSkin;
    public bool notUi;
    public Label title;
    public List<string> listName = [];

    public Transform mTransform;
    public SpriteRenderer mSpriteRenderer;
    public Image tmp;
    public Enemy enemy;

    public SpriteRenderer GetSpriteRenderer => mSpriteRenderer;

    [StandIn]
    public void ChangeImage(int index) { }

    [StandIn]
    public void ChangeImageUI(int ind, bool navetiveSize) { }

    [StandIn]
    public void ChangeAll(int index, bool UI) { }

    [StandIn]
    public void UpdateSkinSpaceship(int index) { }

    [StandIn]
    public void SetColorAll(Color color) { }

    [StandIn]
    public void SetDefautColor() { }

    [StandIn]
    public void FadeIn() { }

    [StandIn]
    public void FadeOut() { }

    public void Fade() => FadeIn();

    public void StopFade() => CancelAll();

    public void ChangeAnim() { }

    public void ChangeAllChild() { }
}
