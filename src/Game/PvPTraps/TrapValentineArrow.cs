namespace Torvane;

/// <summary>An arrow that catches hearts. In a match they count for the one who shot it.</summary>
public sealed class TrapValentineArrow : Component
{
    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Tag != "Ebull" || other.Transform.Parent?.Host.Name != "AngelHeartBullet(Clone)")
            return;
        other.Host.InParents<EBull>()?.HitFlore();
        if (GameManager.Instance is not { multiPlayer: true })
            return;
        TrapManager.instance.trapAngelHeart.TotalHeart++;
        PvPGameManager.localPlayerData.AddCustomEvent(PvPPlayerData.CustomEventId.OnHSWSuppActivate, "");
    }
}
