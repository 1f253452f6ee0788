namespace Torvane.TZScript;

/// <summary>A bullet that warns, and then flies apart: its children go on, each the way it faces.</summary>
public sealed class TZBull : Component
{
    const float Speed = 10;

    public List<SceneObject> childBullets = [];
    public List<SceneObject> objectsActiveOnDes = [];  // its warning
    public List<Picture> spritesCore = [], spritesPiece = [];
    public float disableDelay = 3;                     // seconds until it warns; a third of that later it bursts
    public int indexSprite;
    public SpriteRenderer viewObj;
    public List<SpriteRenderer> listOtherView = [];
    public float disableTimeDelay;
    public bool isWarning, isShooting;

    /// <summary>Finds what it is seen by: first the core, then the pieces.</summary>
    public void GetAllSprites()
    {
        listOtherView = [.. Host.AllInChildren<SpriteRenderer>(inactive: true)];
        if (listOtherView.Count > 0)
            listOtherView.RemoveAt(listOtherView.Count - 1);
        foreach (var sprite in listOtherView)
            sprite.Color = Color.White;
        viewObj = listOtherView.FirstOrDefault();
    }

    protected override void OnEnabled()
    {
        Reset();
        ChooseLook();
        Show(objectsActiveOnDes, false);
    }

    protected override void OnDisabled() => Reset();

    protected override void OnFrame()
    {
        if (disableTimeDelay < disableDelay)
        {
            disableTimeDelay += Time.Delta;
            return;
        }
        if (!isWarning)
        {
            isWarning = true;
            disableTimeDelay -= disableDelay / 3;
            Show(objectsActiveOnDes, true);
            return;
        }
        if (!isShooting)
        {
            isShooting = true;
            Show(objectsActiveOnDes, false);
        }
        foreach (var child in childBullets)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(child.Transform.LocalRotation));
            child.Transform.LocalPosition += new Vector2(-sin, cos) * (Speed * Time.Delta);
        }
    }

    void Reset()
    {
        (disableTimeDelay, isWarning, isShooting) = (0, false, false);
        foreach (var child in childBullets)
            child.Transform.LocalPosition = default;
        Show(childBullets, true);
    }

    /// <summary>One of several cores, and pieces that suit it; every third one is of the next kind.</summary>
    void ChooseLook()
    {
        if (spritesCore.Count == 0 || spritesPiece.Count == 0)
            return;
        indexSprite = Rand.Range(0, spritesCore.Count);
        if (viewObj != null)
            viewObj.Picture = spritesCore[indexSprite];
        for (var i = 1; i < listOtherView.Count; i++)
            listOtherView[i].Picture = spritesPiece[(indexSprite + (i % 3 == 2 ? 1 : 0)) % spritesPiece.Count];
    }

    static void Show(List<SceneObject> things, bool isShown)
    {
        foreach (var thing in things)
            thing.SetActive(isShown);
    }
}
