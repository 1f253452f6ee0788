namespace Torvane;

/// <summary>A super wing behind the ship. It unfolds, moves, and folds up again.</summary>
public class SuperWingController : Component
{
    const float Unfolding = 1, Folding = 1.5f;

    public float uiPsDistanceRateMult = 0.25f;  // how much less its particles come from its own way
    public int wingIndex;                       // from 1
    public Animator anim;
    public List<Animator> subAnims = [];        // play the same states
    public SceneObject FxFrostLeft, FxFrostRight;
    public bool isNewWing;                      // has no frost
    public bool isTrailWing;
    public List<Particles> particles = [];      // the trail
    public Vector2 oriScale;
    public string currentBoolName;
    public Tween twnTransit;

    protected override void OnEnabled()
    {
        if (!isNewWing && wingIndex is SuperWings.Angel or SuperWings.Infinity or SuperWings.FireAndIce)
        {
            FxFrostLeft?.SetActive(true);
            FxFrostRight?.SetActive(true);
        }
        if (!isTrailWing)
            return;
        foreach (var trail in particles)
            trail?.Host.SetActive(GameManager.state == GameManager.State.Playing);
    }

    protected override void OnBegin()
    {
        oriScale = Transform.LocalScale;
        if (particles.Count == 0)
            particles = [.. Host.AllInChildren<Particles>(inactive: true)];
        foreach (var trail in particles)
            trail.RateOverDistance *= uiPsDistanceRateMult;
    }

    public void PlayIntro()
    {
        twnTransit.Stop();
        if (oriScale == default)
            oriScale = Transform.LocalScale;
        else
            twnTransit = Transform.ScaleTo(oriScale, Unfolding);
    }

    public void PlayOutro()
    {
        twnTransit.Stop();
        if (oriScale == default)
            oriScale = Transform.LocalScale;
        twnTransit = Transform.ScaleTo(0, Folding).With(Ease.OutQuad);
    }

    /// <summary>Sets off what its animator does for this flag; the clip takes the flag back.</summary>
    public void SetAnim(string name)
    {
        currentBoolName = name;
        anim?.Set(name, true);
    }

    public void PlayAnim(string name, int layer, float normalizedTime)
    {
        anim?.Play(name, normalizedTime);
        foreach (var one in subAnims)
            one?.Play(name, normalizedTime);
    }

    public void ResetAnimBool(string boolName) => anim.Set(boolName, false);
}
