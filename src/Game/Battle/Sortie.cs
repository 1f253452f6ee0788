using System.Text.Json;

namespace Torvane;

/// <summary>
/// What one battle is chosen with, and what it notes while it runs. There is exactly one: that of the battle that is on its way or on. It begins anew,
/// whole, when a battle is chosen (<see cref="Renew"/>) and when the scene of one ends (<see cref="Leave"/>), so nothing in it is ever cleared by name.
/// Much of it is also known by its older names in <see cref="ItemManager"/>.
/// </summary>
sealed class Sortie
{
    const string Saved = "SaveLoadout";

    static Sortie now;

    // What is public is kept with a run that will be continued.

    /// <summary>These boosters come along. <see cref="Booster"/> sets them, and the battle uses them up.</summary>
    public bool powerUp, superPower;

    /// <summary>Extra lives: the booster's, and those that come to it.</summary>
    public int lives;

    /// <summary>The kinds of those that have a button of their own.</summary>
    public int bombKind, shieldKind, supportKind;

    /// <summary>Seconds of slow motion.</summary>
    public float fuel;

    /// <summary>Who of the pilots had the energy for the battle.</summary>
    public bool captain, coPilot1, coPilot2;

    /// <summary>The seconds and the fallen enemies of a run before it was left.</summary>
    public int seconds, fallen;

    /// <summary>How many bombs and shields such a run still had; once it goes on, with those that were chosen now.</summary>
    public int bombs, shields;

    /// <summary>No endless run of this stage has come so far.</summary>
    public bool isBest;

    /// <summary>The kind of battle, where its scene does not tell it: a mission. Null is the one that the scene is known for.</summary>
    internal BattleMode mode;

    /// <summary>
    /// The level, of the campaign or of a world with levels of its own. Where nobody chooses it is the player's next one; 0 is none, to try something.
    /// </summary>
    internal int level = ItemManager.PlayerLevel;

    /// <summary>How hard the level is: a <see cref="CampaignDifficulty"/>.</summary>
    internal int difficulty;

    /// <summary>How hard a boss is whom the player has chosen to fight alone, from 1.</summary>
    internal int bossDifficulty = 1;

    /// <summary>The ship that begins the battle, by its number; 0 is the one in use.</summary>
    internal int ship;

    /// <summary>What is lent for one play.</summary>
    internal Loan lent = new();

    /// <summary>What is worn in this battle only. Nothing of it is stored: with the next one the player wears his own again.</summary>
    internal readonly Outfit outfit = new();

    /// <summary>The mission, by the number of the ship or drone that flies it.</summary>
    internal int mission;

    /// <summary>How hard the mission of a drone is, from 0.</summary>
    internal int missionDifficulty;

    /// <summary>Who follows when the first ship of a squad falls; the next one stands first.</summary>
    internal int[] squad = [3, 2, 1];

    internal readonly ChallengeRun challenge = new();

    /// <summary>What the pilots add who have paid for the battle, by skill.</summary>
    internal readonly float[] pilotBonus = new float[SOPilotSkill.Count];

    /// <summary>The battle stands still.</summary>
    internal bool isPaused;

    /// <summary>The shield's button protects the ship.</summary>
    internal bool isShielded;

    /// <summary>A level was won for the first time, or a special battle ended; then the game may ask for a rating.</summary>
    internal bool mayAskForRating;

    /// <summary>The ship to try was dropped, which happens once.</summary>
    internal bool hasDroppedShip;

    /// <summary>Boosters that the endless wheel gave. They fall when the popup of rewards is closed.</summary>
    internal bool wonPower, wonSuper;

    /// <summary>Enemies may drop the things of the weekly quest.</summary>
    internal bool hasQuest;

    /// <summary>The levels of the cards that were caught in a survival match, or 0.</summary>
    internal int damageCard, slowEnemyCard, slowBulletCard;

    /// <summary>How many drones may fall, counted at the start.</summary>
    internal int drones;

    /// <summary>Enemies destroyed in this wave.</summary>
    internal int kills;

    /// <summary>The enemy of this wave, by its death, that drops the next bonus; 0 is none.</summary>
    internal int nextBonus;

    /// <summary>Wheels of the endless mode that the player passed over.</summary>
    internal int skippedWheels;

    /// <summary>The damage done to a boss whom many wear down.</summary>
    internal float damage;

    bool hasBomb, hasShield, hasSupport;

    public static Sortie Now => now ??= new();

    /// <summary>There is an extra life, or more than one; false takes them all. Who wins one calls <see cref="Player.GainLife"/>.</summary>
    public bool life { get => lives > 0; set => lives = value ? Math.Max(1, lives) : 0; }

    /// <summary>The bomb is on; its kind is <see cref="bombKind"/>.</summary>
    public bool bomb { get => hasBomb; set => Switch(ref hasBomb, value); }

    public bool shield { get => hasShield; set => Switch(ref hasShield, value); }

    public bool support { get => hasSupport; set => Switch(ref hasSupport, value); }

    /// <summary>A battle is chosen: nothing of the last one comes along. Boosters and pilots are paid after this.</summary>
    public static Sortie Renew() => now = new();

    public static Sortie Renew(int level)
    {
        Renew().level = level;
        return now;
    }

    /// <summary>The same battle once more, without what it had brought along.</summary>
    public static Sortie Repeat()
    {
        var hardness = Now.bossDifficulty;
        Renew(now.level).bossDifficulty = hardness;
        return now;
    }

    /// <summary>The scene of a battle ends. Who has chosen the next one from its result keeps that.</summary>
    public static void Leave(Sortie sortie)
    {
        if (sortie == now)
            Renew();
    }

    /// <summary>The hangar opens on this: on what was tried, or what another screen wants to be seen. No battle is on its way any more.</summary>
    public static void ShowInHangar(int ship = 0, int skin = 0, int drone = 0) =>
        Renew().lent = new() { ship = ship, skin = skin, drone = drone };

    /// <summary>Keeps the boosters, the pilots and the figures for a run that will be continued.</summary>
    public void Save(float fuelLeft, int seconds, int fallen)
    {
        var kept = (Sortie)MemberwiseClone();
        (kept.fuel, kept.seconds, kept.fallen) = (fuelLeft, seconds, fallen);
        (kept.bombs, kept.shields) = (ItemInGamePlay.Instance.bombUseCount, ItemInGamePlay.Instance.shieldUseCount);
        WKEncryptedData.SetString(Saved, JsonSerializer.Serialize(kept, WKExtensionMethods.WithFields));
    }

    /// <summary>The boosters of the run that was left come along again, beside those that were chosen now.</summary>
    public void TakeSaved()
    {
        var saved = Stored.Read<Sortie>(Saved) ?? new()
        {
            // As runs were kept before.
            bomb = WKEncryptedData.GetInt("ActiveItemBoom") == 1,
            shield = WKEncryptedData.GetInt("ActiveItemInvi") == 1, life = WKEncryptedData.GetInt("ActiveLife") == 1,
        };
        powerUp |= saved.powerUp;
        superPower |= saved.superPower;
        lives += saved.lives;
        (bombs, shields) = (Sum(bomb, saved.bomb, saved.bombs), Sum(shield, saved.shield, saved.shields));
        // Of two kinds the dearer one.
        if (saved.bomb)
            (bomb, bombKind) = (true, Math.Max(bombKind, saved.bombKind));
        if (saved.shield)
            (shield, shieldKind) = (true, Math.Max(shieldKind, saved.shieldKind));
        if (saved.support)
            (support, supportKind) = (true, Math.Max(supportKind, saved.supportKind));
        fuel += saved.fuel;
        (seconds, fallen, isBest) = (saved.seconds, saved.fallen, saved.isBest);
        // Going on costs nothing: the pilots who have paid for the run fly on with it.
        (captain, coPilot1, coPilot2) = (saved.captain, saved.coPilot1, saved.coPilot2);
        PilotManager.ResetPilotIndex();
        if (captain)
            PilotManager.ApplyPilotIndex();

        static int Sum(bool isChosen, bool wasLeft, int left) => (isChosen ? 1 : 0) + (wasLeft ? Math.Max(1, left) : 0); // earlier versions kept no number
    }

    static void Switch(ref bool booster, bool value)
    {
        booster = value;
        if (GameManager.hasInstance && GameManager.Instance.hud != null)
            GameManager.Instance.hud.UpdateBoosters();
    }

    /// <summary>Each by its number; 0 is nothing.</summary>
    internal sealed class Loan
    {
        public int ship, skin, drone, wing, shield, bomb;

        /// <summary>-1 is none.</summary>
        public int support = -1;

        public (int Ship, int Costume) costume;

        /// <summary>An event lends it, and has the player back afterwards.</summary>
        public bool isOfEvent;
    }

    /// <summary>How ships, drones and the wing are fitted out. It begins with what the player wears.</summary>
    internal sealed class Outfit
    {
        /// <summary>By ship.</summary>
        public readonly int[] skins = OfShips(ItemManager.GetSkinActive), evolved = OfShips(ItemManager.GetShipUnlockEvolve);

        public readonly int[] droneSkins = [.. Enumerable.Range(1, SyncDataUtil.MAX_DRONE).Select(ItemManager.GetDroneSkinActive)];

        /// <summary>The super wing, by its number.</summary>
        public int wing = ItemManager.GetSuperWingUsing();

        static int[] OfShips(Func<int, int> value) => [.. Enumerable.Range(1, GameManager.ShipCount).Select(value)];
    }
}
