/*
 * Turns a drawn SurvivalItemInfo into a pickup on the field and carries out its effect once it is
 * taken. SurvivalRandomItemHole comes first: it flickers, then spawns the pickup and calls
 * SetType, which sets picture and label and enters the pickup in the manager's itemList. Take
 * hands type and value to Apply, then empties that shared list and despawns what was in it.
 * OnDisabled leaves the list and clears the item, so a pooled pickup does nothing until SetType
 * runs again.
 */
namespace Torvane;

/// <summary>A pickup of a survival wave. Whoever takes it lets the others go.</summary>
public sealed class SurvivalItemController : FallingPickup
{
    /// <summary>Percents that each level of a card adds to the damage.</summary>
    internal const int DamageStep = 5;

    const int TopPower = 15;

    // The levels of the cards that are in effect, or 0.
    public static int applyDamageCard { get => Sortie.Now.damageCard; set => Sortie.Now.damageCard = value; }
    public static int applySlowEnemyCard { get => Sortie.Now.slowEnemyCard; set => Sortie.Now.slowEnemyCard = value; }
    public static int applySlowBulletCard { get => Sortie.Now.slowBulletCard; set => Sortie.Now.slowBulletCard = value; }

    public SpriteRenderer picture;
    public Label textMesh;

    /// <summary>
    /// Null before SetType and after OnDisabled; Take reads null as nothing to take.
    /// </summary>
    internal SurvivalItemInfo item;
    SurvivalItemManager manager;

    /// <summary>
    /// The cast throws in a battle of another kind, so gold and crystals need a survival match.
    /// </summary>
    static SurvivalGameManager Match => (SurvivalGameManager)Battle;

    static PlayerController Gun => PlayerController.Instance;

    public void SetType(SurvivalItemInfo item, SurvivalItemManager manager)
    {
        (this.item, this.manager) = (item, manager);
        Dress(picture, item);
        // The condition on the value holds for all four types of the first case: 300 gold shows
        // "x300", a single power level shows nothing.
        textMesh.Text = item.type switch
        {
            SurvivalItem.Power or SurvivalItem.GoldRightGroup or SurvivalItem.GoldLeftGroup or SurvivalItem.Crystal when item.value > 1 => $"x{item.value}",
            SurvivalItem.Evolve => Text("txt_lv_x", item.value),
            SurvivalItem.Card => WorthOf(CardInfo.Parse(item.value)),
            _ => "",
        };
        manager.itemList.Add(this);
    }

    /// <summary>All are equally large.</summary>
    internal static void Dress(SpriteRenderer sprite, SurvivalItemInfo item)
    {
        sprite.Picture = PictureOf(item);
        // Scales the longer side to 0.85 and keeps the proportions: a 2 by 1 picture becomes 0.85
        // by 0.425.
        sprite.Size = sprite.Picture.Size * (0.85f / MathF.Max(sprite.Picture.Size.X, sprite.Picture.Size.Y));
    }

    /// <summary>
    /// A skin's value holds two numbers: 73 is skin 3 of ship 7, and 104 is skin 4 of ship 10.
    /// Types without a case of their own, both gold groups among them, end at the gold icon.
    /// </summary>
    static Picture PictureOf(SurvivalItemInfo item) => item.type switch
    {
        SurvivalItem.Power => Atlas.Load("pickups/power"),
        SurvivalItem.Super => Atlas.Load("pickups/super"),
        SurvivalItem.Ship or SurvivalItem.OnlyShip => IconConfig.GetShipSkinSprite(item.value, 0),
        SurvivalItem.Skin => IconConfig.GetShipSkinSprite(item.value / 10, item.value % 10),
        SurvivalItem.Drone => MiniShipController.PictureOf(item.value, 0),
        SurvivalItem.DroneSkin1 => MiniShipController.PictureOf(item.value, 1),
        SurvivalItem.Trap => UISurvivalGame.IconOf(item.value),
        SurvivalItem.Stone => Atlas.Load("pickups/stone", "ship" + item.value),
        _ => Atlas.Load("ui/icons/" + item.type switch
        {
            SurvivalItem.Bomb => "bomb",
            SurvivalItem.Shield => "shield",
            SurvivalItem.Crystal => "crystal",
            SurvivalItem.Evolve => "evolve",
            SurvivalItem.Card => CardInfo.Parse(item.value).cardType switch
            {
                CardType.DamageCard => "swords",
                CardType.SlowEnemyCard => "skull",
                CardType.SlowBulletCard => "shot",
                _ => "card",
            },
            _ => "gold",
        }),
    };

    /// <summary>What a card brings: levels of the weapon, or percents of damage and pace.</summary>
    static string WorthOf(CardInfo card)
    {
        // The enum's number is the level, Bronze 1 to Platinum 4, so a platinum damage card reads
        // "+20%".
        var level = (int)card.cardLevel;
        return card.cardType switch
        {
            CardType.DamageCard => $"+{DamageStep * level}%",
            CardType.SlowEnemyCard => $"-{100 * EnemyFly.SlowOfCard(level):0}%",
            CardType.SlowBulletCard => $"-{GameManager.CardStep * level}%",
            _ => $"+{level}",
        };
    }

    protected override void Take()
    {
        if (item == null)
            return;
        Apply(item.type, item.value);
        if (PowerController.instanceExists)
            PowerController.Instance.UpdateText();
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_COIN, 1);
        Player.Instance.SpawEffectTakeBonus();
        // The copy is needed because OnDisabled removes pickups from itemList, which must not
        // change while it is walked through. It also holds this pickup, so the loop puts away the
        // taken one too.
        SurvivalItemController[] others = [.. manager.itemList];
        manager.itemList.Clear();
        foreach (var other in others)
            if (other != null && other.Host.ActiveSelf)
                PoolUtils.Despawn(other.Transform, true);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // The manager is null if the pickup is disabled before its first SetType.
        manager?.itemList.Remove(this);
        item = null;
    }

    void Apply(SurvivalItem type, int value)
    {
        var ship = Player.Instance;
        switch (type)
        {
            case SurvivalItem.Power:
                Gun.LevelBullUp(value);
                break;
            case SurvivalItem.Super:
                ItemManager.indexSuperWing = value;
                ship.SuperPower(false, 0, 0);
                break;
            case SurvivalItem.Ship or SurvivalItem.OnlyShip:
                ChangeShip(value, 0);
                break;
            case SurvivalItem.Skin:
                // Masters are offered the ship after this number next. With 3 stored, skin 52
                // raises it to 5, so ship 6 is tried next; a skin of a lower ship never sets it
                // back.
                manager.nextShipMaster = Math.Max(manager.nextShipMaster, value / 10);
                ChangeShip(value / 10, value % 10);
                break;
            case SurvivalItem.Drone or SurvivalItem.DroneSkin1:
                // Drones count from 1, the array from 0. The entry is 0 for the plain look and 1
                // for the skin.
                ItemManager.indexSkinDrone[value - 1] = type == SurvivalItem.Drone ? 0 : 1;
                BonusMiniController.ShowDrone(value - 1);
                break;
            case SurvivalItem.Bomb:
                Battle.DisableSlowMotion();
                ItemInGamePlay.Instance.BoomClick(false, true);
                break;
            case SurvivalItem.Shield:
                Battle.DisableSlowMotion();
                ItemInGamePlay.Instance.InviClick(true);
                break;
            case SurvivalItem.Trap:
                // The trap goes to the room for somebody else; nothing happens to this player's
                // own ship.
                SurvivalManager.instance.SendTrapInfo((TrapType)value);
                break;
            case SurvivalItem.GoldRightGroup or SurvivalItem.GoldLeftGroup:
                Match.bonusCollection.gold += value;
                break;
            case SurvivalItem.Crystal:
                Match.bonusCollection.crystals += value;
                break;
            case SurvivalItem.Evolve:
                // The reset clears the levels of all ships, so it has to come before the new level
                // is written.
                SurvivalManager.ResetEvolveState();
                ItemManager.evolveLevel[Gun.typeBull] = value;
                ship.ActivateEvolve(true);
                break;
            case SurvivalItem.Card:
                // The card was marked as dropped when it was drawn, so one left lying does not
                // return to the draw.
                TakeCard(CardInfo.Parse(value));
                break;
            case SurvivalItem.Stone:
                ItemManager.SetEvolveStone(value, 1, WKUtils.NewId_FromRandomLong(), TransactionSource.PVPSurvival);
                // Any value but 0 makes LeftGroup give stones a share of 0, so no second one is
                // drawn while it stands.
                SurvivalGameManager.stoneDropType = value;
                ItemManager.SetStoneSurvival(1);
                break;
        }
    }

    /// <summary>
    /// Takes the ship's number from 1, while the weapon and the player count from 0. Evolution is
    /// lost even if the ship stays the same.
    /// </summary>
    static void ChangeShip(int number, int skin)
    {
        SurvivalManager.ResetEvolveState();
        // Sets every ship to skin 0, so the new skin must be written after it.
        SurvivalManager.ResetAllSkins();
        ItemManager.SetSpaceshipSkinIndex(number, skin);
        Gun.UpdateLevelBull(number - 1, false);
        Player.Instance.ChangePlayer(number - 1);
        UIRewardAll.Vibrate(1);
    }

    /// <summary>
    /// The three effect cards overwrite their level instead of adding to it; a power card raises
    /// the weapon at once.
    /// </summary>
    static void TakeCard(CardInfo card)
    {
        var level = (int)card.cardLevel;
        switch (card.cardType)
        {
            case CardType.SlowEnemyCard: applySlowEnemyCard = level; break;
            case CardType.DamageCard: applyDamageCard = level; break;
            case CardType.SlowBulletCard: applySlowBulletCard = level; break;
            // Lifts the weapon by the card's level but not past TopPower: at level 13 a platinum
            // card adds 2 of its 4, and from 15 on it adds 0.
            default: Gun.LevelBullUp(Math.Clamp(TopPower - Gun.levelBull, 0, level)); break;
        }
    }
}

/// <summary>Where a pickup will be: pictures flicker there until it is drawn.</summary>
public sealed class SurvivalRandomItemHole : Component
{
    const float Draws = 1.5f, Flicker = 0.05f;

    public SpriteRenderer picture;

    public void StartRandom(SurvivalItemInfo item, SurvivalItemManager manager)
    {
        // The pictures are mere show, a trap or a ship numbered 1 to 10; the real item is already
        // settled. The share of 0 does not matter, as nothing is drawn from a group here.
        Every(0, Flicker,
            () => SurvivalItemController.Dress(picture, new(Rand.Range(0, 2) == 0 ? SurvivalItem.Trap : SurvivalItem.Ship, 0) { value = Rand.Range(1, 11) }));
        After(Draws, () =>
        {
            // SetType has to follow the spawn directly, since a pickup without an item has no
            // effect when taken.
            PoolUtils.Spawn<SurvivalItemController>("SurvivalItem", Transform.Position).SetType(item, manager);
            PoolUtils.Despawn(Transform, true);
        });
    }
}
