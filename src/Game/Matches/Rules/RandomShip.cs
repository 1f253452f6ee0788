namespace Torvane;

/// <summary>Runs through the ships while the room of a match draws one.</summary>
public class RandomShip : Component
{
    const float Each = 0.1f;

    public ImageChange shipAvatar;

    public void RandomShipAnimate()
    {
        if (!ItemManager.isReplayPvP)
            Run(Spin());
    }

    public void StopRandomShip(int ship)
    {
        HaltAll();
        shipAvatar.ChangeImageUI(ship + 1, false);
    }

    IEnumerator<Wait> Spin()
    {
        while (true)
        {
            shipAvatar.ChangeImageUI(Rand.Looks.Range(1, 11), false);
            yield return Each;
        }
    }
}
