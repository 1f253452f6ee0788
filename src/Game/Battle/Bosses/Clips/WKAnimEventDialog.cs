namespace Torvane;

/// <summary>Shows what a boss says, and takes it away again.</summary>
public class WKAnimEventDialog : Component
{
    public Label txtDialog;
    public SceneObject avatar, container;
    public bool separateFromBoss;                 // it stays where it is when the boss moves or dies
    public bool disableOnly;                      // it is needed once more
    public Animator anim;
    public string startAnim = "UI_Show", endAnim = "UI_Hide";
    public float showDelay, duration;             // 0: somebody else ends it

    public void OnFinish()
    {
        if (container == null)
            return;
        if (disableOnly)
            container.SetActive(false);
        else
            container.Destroy();
    }

    public void ShowAvatar(bool isShown) => avatar?.SetActive(isShown);

    protected override void OnEnabled()
    {
        if (separateFromBoss)
            container?.Transform.SetParent(null);
        Run(Show());
    }

    IEnumerator<Wait> Show()
    {
        yield return showDelay;
        anim.Play(startAnim);
        if (duration <= 0)
            yield break;
        yield return duration;
        anim.Play(endAnim);
    }
}
