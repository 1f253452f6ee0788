namespace Torvane;

/// <summary>Battles with what is lent for one play: a ship to try out, or a skin for another try at a lost level.</summary>
public partial class GameManager
{
    /// <summary>The lent skin is worn in this battle only, which begins in its ship, unless the player has chosen another one.</summary>
    public void CheckRetrySkinShip()
    {
        Log.Info("ItemManager.retryShip:" + ItemManager.retryShip);
        Log.Info("ItemManager.retrySkin:" + ItemManager.retrySkin);
        ItemManager.SetSpaceshipSkinIndex(ItemManager.retryShip, ItemManager.retrySkin);
        if (ItemManager.startShip == 0 && ItemManager.retryShip is > 0 and <= ShipCount)
            ItemManager.startShip = ItemManager.retryShip - 1;
        ItemManager.retryShip = ItemManager.retrySkin = 0;
    }

    /// <summary>The result shows the player's own skins.</summary>
    public void ReUpdateSkin() => ItemManager.UpdateSkin();

    /// <summary>A trial has no result: what was lent goes back, and the player returns to where he came from.</summary>
    public IEnumerator<Wait> EndTrial()
    {
        Log.Info("END EVENT TRIAL");
        if (state == State.Win && WaveDisplay.Instance != null)
        {
            SoundManager.instance.PlaySoundUI("Reward");
            WaveDisplay.Instance.ShowTitle(Text("popup_victory"), ItemManager.shipTryNow != 0 ? IconPickUpgrade.GetNameShip(ItemManager.shipTryNow) : "");
        }
        yield return 1.5f;
        countMove = ShipFlight.FlyingIn; // its way out is over
        CrossAdsManager.HideFloatAds();
        WaitScene.LoadScene(ItemManager.isTryNowEvent ? "Event" : "Upgrade");
        ItemManager.EndTryNow();
    }
}
