namespace Torvane;

/// <summary>Shows a thing that was won, then lets it fly to where such things are kept.</summary>
public class ObjectAutoMove : Component
{
    const float Rest = 0.5f, Step = 0.5f, Small = 0.5f;

    public float timeMove;
    public Transform posMove;

    protected override void OnEnabled() => Run(Fly());

    IEnumerator<Wait> Fly()
    {
        yield return Rest;
        Transform.ScaleTo(1, Step);
        yield return Step + timeMove;
        Transform.ScaleTo(Small, Step);
        Transform.MoveTo(posMove.Position, Step).With(Ease.InOutCubic);
        yield return Step;
        SoundManager.instance.PlaySoundFx("smb_coin");
        Host.SetActive(false);
    }
}
