namespace Torvane;

/// <summary>An animation with which a part of a screen comes and goes.</summary>
[StandIn]
public abstract class UIAnim : Component
{
    public enum ANIM { NONE, SHOW, HIDE }

    public virtual void Play(ANIM anim) => Host.SetActive(anim != ANIM.HIDE);
}
