namespace Torvane;

/// <summary>Points something out for as long as the player has not used it, which a stored number tells.</summary>
public sealed class NotiTutorial : Component
{
    const float Pause = 0.5f;

    public string keyCheckActive;

    /// <summary>The arrow with its light.</summary>
    public SceneObject arrow;

    public static Sheet At(string key, float size = 80)
    {
        var hand = new PointingHand(size);
        return new Sheet("Hint") { new NotiTutorial { keyCheckActive = key, arrow = hand.Host }, hand }.Sized(size, size);
    }

    public void CheckNoti() => arrow.SetActive(WKEncryptedData.GetInt(keyCheckActive) == 0);

    protected override void OnEnabled() => CheckNoti();

    protected override void OnBegin() => Every(Pause, Pause, CheckNoti);
}
