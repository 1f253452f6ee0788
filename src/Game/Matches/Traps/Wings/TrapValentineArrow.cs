namespace Torvane;

/// <summary>An arrow that takes the hearts of <see cref="TrapAngelHeart"/> along on its way. In a match each of them counts, and calls for more.</summary>
public sealed class TrapValentineArrow : Component
{
    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Tag != "Ebull" || other.Get<EBull>() is not { } gift || !gift.isHeartBull && !gift.isSupHeartBull)
            return;
        gift.HitFlore();
        if (!BattleMode.Current.SendsAttacks)
            return;
        TrapManager.instance.trapAngelHeart.TotalHeart++;
        PvPGameManager.localPlayerData.AddCustomEvent(PvPPlayerData.CustomEventId.OnHSWSuppActivate, "");
    }
}
