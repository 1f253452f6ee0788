namespace Torvane;

/// <summary>A boss that closes up behind its armour, where only a ball bounces off it, and opens again.</summary>
public sealed class WKBoss_StarFish : Component
{
    public Collider pongBox;
    public WKShield[] shields = [];
    public Collider[] hitBoxes = [];

    public void PlayPong() => Close(true);

    public void StopPong()
    {
        Close(false);
        WKPongGame.instance?.StopGame();
    }

    void Close(bool isClosed)
    {
        pongBox.On = isClosed;
        foreach (var shield in shields)
            shield.Engage(isClosed);
        foreach (var box in hitBoxes)
            box.On = !isClosed;
    }
}
