namespace Torvane;

/// <summary>Shows a reward of the daily challenge on its way to the ship. The player has it already.</summary>
public sealed class ItemDropRewarDailyChalenge : HomingPickup
{
    const float Hop = 0.9f;

    public SpriteRenderer sign;

    public void SetReward(TypeChallenge type) => sign.Picture = RewardLook.Of(ChallengePlanet.Of(type).Prize).Icon;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        After(Hop, ChanceMove);
    }

    protected override void OnDisabled()
    {
        CancelAll();
        base.OnDisabled();
    }

    public void ChanceMove() => isMoveToPlayer = true;

    protected override void Grant() => PlayTaken(0.5f);
}
