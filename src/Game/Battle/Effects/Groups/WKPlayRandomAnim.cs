namespace Torvane;

/// <summary>Plays one clip by chance out of the list that is asked for.</summary>
public class WKPlayRandomAnim : Component
{
    public Animator anim;
    public List<string[]> ids = [];

    public void PlayRnd(int index) => anim.Play(ids[index].GetRandomELement(), 0);
}
