namespace Torvane;

/// <summary>A short sale of what upgrades need, with its time.</summary>
public partial class UIUpgradeShip
{
    const int StoneKinds = 10, PieceSale = 11, SkinSale = 12;
    const int PiecePack = 4, SkinPack = 15;

    public SideCard btnFlashSale;

    /// <summary>What is for sale: 0 nothing, 1 to 10 stones of that kind, then pieces and a skin.</summary>
    public int flashSaling;

    public DateTime dtFlashSale;
    public TimeSpan tsFlashSale;

    public void CheckShowFlashSale()
    {
        for (var kind = StoneKinds; kind >= 1; kind--)
            if (FlashSaleManager.GetFlashStoneShow(kind) != 0 && FlashSaleManager.AllowShowStone(kind))
            {
                ShowSale(kind, kind + PiecePack, "stone");
                return;
            }
        if (FlashSaleManager.GetFlashPieceShow() != 0)
        {
            if (FlashSaleManager.AllowShowPiece())
                ShowSale(PieceSale, PiecePack, "piece");
        }
        else if (FlashSaleManager.GetFlashSkinShow() is not 0 and var skin && FlashSaleManager.AllowShowSkin())
        {
            FlashSaleManager.currentSkinFlash = skin;
            ShowSale(SkinSale, SkinPack, "ship");
        }
    }

    public void ClickFlashStone()
    {
        btnFlashSale.badge.Count = 0;
        if (flashSaling == PieceSale)
            FlashSaleManager.ShowPieceFlashSale(true);
        else if (flashSaling == SkinSale)
        {
            FlashSaleManager.currentSkinFlash = FlashSaleManager.GetFlashSkinShow(); // the player may have looked at the skins of other ships
            FlashSaleManager.ShowSkinFlashSale(true);
        }
        else
            FlashSaleManager.ShowStoneFlashSale(flashSaling, true);
    }

    /// <summary>Offers stones to somebody who has just missed them.</summary>
    public IEnumerator<Wait> WaitShowFlashStone()
    {
        yield return 1f;
        FlashSaleManager.ShowStoneFlashSale(index_, false);
    }

    void ShowSale(int sale, int pack, string icon)
    {
        flashSaling = sale;
        dtFlashSale = FlashSaleManager.GetTimePack(pack);
        btnFlashSale.icon.Set(icon);
        btnFlashSale.badge.Count = -1;
        btnFlashSale.Host.SetActive(true);
    }

    /// <summary>It goes with its time, or when the player has bought.</summary>
    void StepFlashSale()
    {
        if (flashSaling == 0)
            return;
        tsFlashSale = dtFlashSale - ItemManager.Now;
        btnFlashSale.note.Text = tsFlashSale.ToStringDDHHMMSS();
        if (flashSaling switch { PieceSale => FlashSaleManager.GetFlashPieceShow(), SkinSale => FlashSaleManager.GetFlashSkinShow(), var kind => FlashSaleManager.GetFlashStoneShow(kind) } != 0)
            return;
        btnFlashSale.Host.SetActive(false);
        flashSaling = 0;
    }
}
