namespace Torvane;

/// <summary>Animators that play the same.</summary>
public class WKSimpleAnimGroup : Component
{
    public List<Animator> anims = [];

    public void Play(string clipName) => anims.ForEach(anim => anim.Play(clipName, 0));
}
