namespace Torvane;

/// <summary>
/// An offer as a popup. It draws itself anew whenever something in it has changed, tells whoever opened it once that it is gone, and goes with its time: no
/// countdown ends without what it counts.
/// </summary>
public abstract class OfferPopup<T> : SingletonPopup<T> where T : OfferPopup<T>, new()
{
    /// <summary>Runs once, when the popup is gone.</summary>
    public Action closeAction;

    Element shown;
    int drawn;

    /// <summary>How long it still stands; nothing for an offer without an end.</summary>
    protected virtual TimeSpan? Left => null;

    internal override bool IsOver => Left <= TimeSpan.Zero;

    /// <summary>How many things of it run by now: with another number it draws itself anew.</summary>
    protected virtual int Ongoing => 0;

    /// <summary>What it shows now, mostly an <see cref="OfferFrame"/>.</summary>
    protected abstract Element Draw();

    /// <summary>No key spends credit.</summary>
    internal override Button EnterButton => base.EnterButton ?? InChildren<PopupFrame>()?.close;

    protected override Element Build() => new Sheet("Offer");

    protected void Present(Action whenClosed = null)
    {
        closeAction = whenClosed ?? closeAction;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_START);
        Redraw();
        Open();
        AnalysticManager.PopupShow(typeof(T).Name);
    }

    protected void Redraw()
    {
        drawn = Ongoing;
        shown?.Host.DestroyNow();
        Host.Add((shown = Draw()).Host);
    }

    /// <summary>Asks the player and buys. The pack comes by itself; here is only what the popup does then.</summary>
    /// <param name="bought">Without it the offer goes.</param>
    protected void Buy(string product, int pack, IapStatus family, Action bought = null, bool isSale = true, int extra = 0)
    {
        SoundManager.PlayClick();
        AnalysticManager.ClickBuyAfterShowPopup(product);
        InAppManager.PurchaseProduct(product, pack, family, purchase =>
        {
            if (!purchase.success || _instance != this)
                return;
            if (bought != null)
                bought();
            else
                Hide();
        }, isSale, extra);
    }

    protected override void OnFrame()
    {
        if (IsShowed && IsOver)
            Hide(); // also below others: its countdown may be seen there
        else if (IsShowed && Ongoing != drawn)
            Redraw();
    }

    protected override void OnDestroyed()
    {
        var call = closeAction;
        closeAction = null;
        call?.Invoke();
        CardPage.Refresh();
    }
}
