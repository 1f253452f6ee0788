/*
 * A homing box whose content is rolled before it is taken and handed out half a second after it
 * reaches the ship. RollItem has to be called for each spawn: it sets typeLucky, and a reused box
 * would otherwise keep its last kind. The base class calls Grant, which reports the lasting
 * rewards, lets Give hand out the content, and passes the amount to the ship's talk.
 */
namespace Torvane;

/// <summary>A box with a surprise: gold, help for this battle, or something to keep.</summary>
public class ItemLuckyController : HomingPickup
{
    /// <summary>
    /// These numbers index listSprLucky and scaleItem, whose order comes from luckyIcons in
    /// PickupTemplates, so all must change together. Their order matters too: Grant reports each
    /// kind above Bomb to the profile.
    /// </summary>
    const int Gold = 0, Power = 1, Super = 2, Life = 3, Shield = 4, Bomb = 5, Crystal = 6, NormalChest = 7, EpicChest = 8, DroneTicket = 9, CardPiece = 10;

    /// <summary>What a roll of 0 to 99 gives, up to a limit.</summary>
    static readonly (int Below, int Kind)[] odds =
    [
        (35, Gold), (48, Power), (58, Super), (68, Bomb), (78, Shield), (88, Life), (95, Crystal), (97, NormalChest), (98, EpicChest), (99, DroneTicket),
        (100, CardPiece),
    ];

    public SpriteRenderer sprBonus;
    public Transform sprTrans;
    public Picture[] listSprLucky = []; // by kind
    public float[] scaleItem = [];
    public int typeLucky, randomLucky;
    public bool isXmas;

    protected override float WaitCollect => 0.5f;

    /// <summary>Decides what is in it.</summary>
    public void RollItem(bool isXmas)
    {
        this.isXmas = isXmas;
        randomLucky = Rand.Range(0, 100);
        // The first limit above the roll wins, so a roll of 35 is no longer Gold but Power, which
        // has the 13 rolls from 35 to 47. The last limit is 100, so First always finds an entry.
        // At Christmas only two kinds are possible: with co7sc at 0.25, rolls 0 to 24 give Super
        // and the rest Power.
        typeLucky = isXmas
            ? 100 * ShipConfig.instance.co7sc > randomLucky ? Super : Power
            : odds.First(chance => randomLucky < chance.Below).Kind;
        sprBonus.Picture = listSprLucky[typeLucky];
        sprTrans.LocalScale = new(scaleItem[typeLucky]);
    }

    protected override void Grant()
    {
        PlayTaken(1);
        UIRewardAll.Vibrate(1);
        // The report to the profile and the reward itself carry the same token.
        var token = WKUtils.NewId_FromRandomLong();
        if (UpdateProfileBehaviour.ENABLED && typeLucky > Bomb)
            UpdateProfileBehaviour.OnClaimLuckyBonus(typeLucky, token);
        var shown = Give(token);
        if (UIShipTalk.instance != null)
            UIShipTalk.instance.ShowTalk(typeLucky, shown);
    }

    /// <summary>Answers how much it was.</summary>
    int Give(string token)
    {
        switch (typeLucky)
        {
            case Gold:
                // Whole-number division rounds down to hundreds: 1987 gives 1900. The result runs
                // from 500 to 2000, but 2000 comes only from a roll of exactly 2000.
                var gold = Rand.Range(500, 2001) / 100 * 100;
                Log.Info("randomGold:" + gold);
                GoldInapp.UpdateGold(gold, CollectGold.LuckyBonus, PVPType.PvP1vs1);
                PoolUtils.Spawn<WKFloatUpText>("GoldText", Transform.Position).Float($"+{gold}", 0.8f, 90);
                return gold;
            case Power:
                PlayerController.Instance.LevelBullUp(1);
                if (PowerController.instanceExists)
                    PowerController.Instance.UpdateText();
                break;
            case Super:
                Player.Instance.SuperPower(true, 0, 0);
                break;
            case Life:
                Player.GainLife();
                break;
            case Shield:
                ItemInGamePlay.Instance.Give(BoosterType.Shield);
                break;
            case Bomb:
                ItemInGamePlay.Instance.Give(BoosterType.Bomb);
                break;
            case Crystal:
                GoldInapp.UpdateCrystal(1, CollectCrystal.LuckyBonus, "", true, token, TransactionSource.LuckyBonus);
                break;
            case NormalChest:
                ItemManager.AddNormalChest(1, CollectChest.ItemLucky, token, TransactionSource.LuckyBonus);
                break;
            case EpicChest:
                ItemManager.AddEpicChest(1, CollectChest.ItemLucky, token, TransactionSource.LuckyBonus);
                break;
            case DroneTicket:
                ItemManager.SetTicketMiniship(1, false, token, TransactionSource.LuckyBonus);
                break;
            case CardPiece:
                ItemManager.AddPiece(1, PieceSource.LuckyKestrune, token, TransactionSource.LuckyBonus);
                break;
        }
        // All kinds but gold count as one.
        return 1;
    }
}
