namespace Torvane;

/// <summary>
/// Prepares a level of the hero worlds: who leads, which two ships follow when he falls, and what they take along. As before every battle, all of it is
/// paid for only when the battle begins.
/// </summary>
public partial class UICustomHero : SingletonPopup<UICustomHero>
{
    const string Mode = "Hero";
    const int Slots = 3;

    /// <summary>In a place to which a ship still flies.</summary>
    const int Nobody = -1;

    /// <summary>The buttons of the preparation of a level that are here, too.</summary>
    static readonly int[] boosters = [0, 1, 3, 4];

    /// <summary>From 0; the first one leads.</summary>
    public int[] ships = [];

    /// <summary>The place that the next pick fills, from 0.</summary>
    public int currentSelect;

    /// <summary>A ship is on its way to its place.</summary>
    public bool isCanSelect;

    bool isInferno;

    public Label currentLevel, txtGold, txtCrystal;
    public PriceTag txtRequiredEnergy;
    public Tile[] btnOpenShip = new Tile[Slots];
    public Icon[] imgShip = new Icon[Slots];
    public Dictionary<int, Tile> listBtnSelect = [];
    public Icon ojFx, objCrystal;
    public Icon[] imgStone = new Icon[2];
    public SceneObject[] stones = new SceneObject[2];
    public Label[] txtStone = new Label[2];
    public Icon[] imgStoneRepeat = new Icon[2];
    public BoosterPicker picker;

    public BoosterCell[] cells => picker.cells;

    public static int RequiredEnergy(int lead) => lead + 1;

    static HeroWorld World => HeroWorld.Of(HeroWorld.Number);

    /// <summary>For the level in <see cref="GameManager.levelScene"/> on the planet in <see cref="ItemManager.planetHero"/>, or for its inferno.</summary>
    public static void Show(bool isInferno = false)
    {
        var ui = Instance;
        ui.isInferno = isInferno;
        ui.ShowRewards();
        ui.ShowSquad();
        ui.picker.Restore(Mode);
        ui.picker.Refresh();
        ui.Fit();
        ui.Open();
    }

    public void ClickOpenShip(int slot) => SetInfoOpenShip(slot);

    /// <summary>The player changes this place next.</summary>
    public void SetInfoOpenShip(int slot)
    {
        currentSelect = slot;
        for (var i = 0; i < Slots; i++)
            btnOpenShip[i].Chosen = i == slot;
    }

    /// <summary>Puts a ship into the chosen place. One that flies elsewhere in the squad changes places.</summary>
    public void ClickSelectShip(int ship)
    {
        const float Flight = 0.4f;
        var slot = currentSelect;
        if (isCanSelect || ships[slot] == ship)
            return;
        isCanSelect = true;
        var other = Array.IndexOf(ships, ship);
        if (other >= 0)
            Place(other, ships[slot]);
        Place(slot, Nobody);
        ojFx.Picture = PictureOf(ship);
        ojFx.Transform.Position = listBtnSelect[ship].Transform.Position;
        ojFx.Transform.LocalScale = new(0.6f);
        ojFx.Host.SetActive(true);
        ojFx.Transform.ScaleTo(slot == 0 ? 1.3f : 1, Flight).Unscaled();
        ojFx.Transform.MoveTo(imgShip[slot].Transform.Position, Flight).Unscaled().Then(() =>
        {
            ojFx.Host.SetActive(false);
            Place(slot, ship);
            imgShip[slot].Transform.PunchScale(0.25f, 0.35f, 4).Unscaled();
            isCanSelect = false;
        });
    }

    public void ClickPlay()
    {
        if (isCanSelect || !IsShowed)
            return;
        var energy = RequiredEnergy(ships[0]);
        if (!EnergyTimeManager.CheckEnoughEnergy(energy))
        {
            PopupBonusEnergy.Show(energy);
            return;
        }
        for (var i = 0; i < ships.Length; i++)
            WKEncryptedData.SetInt("BackUpShip" + (i + 1), ships[i]);
        picker.Record(Mode);
        ItemManager.BlockRecieptNot();
        Hide(() => Begin(energy));
    }

    public void ClickClose() => Hide();

    void Begin(int energy)
    {
        var sortie = Sortie.Renew(GameManager.levelScene);
        (sortie.ship, sortie.squad) = (ships[0], ships[1..]);
        BattleFare.Pay(energy, units: picker.Take());
        WaitScene.LoadScene(BattleMode.Of(isInferno ? GamePlayMode.HellMode : World.Mode).Loading);
    }

    /// <summary>The squad of the last time, else the strongest ships that the player owns; of equals, the later ones.</summary>
    void ShowSquad()
    {
        int[] last = [.. Enumerable.Range(1, Slots).Select(static slot => WKEncryptedData.GetInt("BackUpShip" + slot))];
        var owned = listBtnSelect.Keys.OrderByDescending(static ship => SwipPrefShip.PowerShip(ship + 1)).ThenByDescending(static ship => ship);
        var squad = last.Any(static ship => ship > 0) ? last.Where(listBtnSelect.ContainsKey).Concat(owned) : owned;
        ships = [.. squad.Distinct().Take(Slots)];
        for (var i = 0; i < ships.Length; i++)
            Place(i, ships[i]);
        for (var i = ships.Length; i < Slots; i++)
            btnOpenShip[i].Host.SetActive(false);
        SetInfoOpenShip(0);
    }

    void Place(int slot, int ship)
    {
        ships[slot] = ship;
        foreach (var (number, button) in listBtnSelect)
            button.Chosen = ships.Contains(number);
        imgShip[slot].Host.SetActive(ship != Nobody);
        if (ship == Nobody)
            return;
        imgShip[slot].Picture = PictureOf(ship);
        if (slot == 0)
            txtRequiredEnergy.Set("energy", RequiredEnergy(ship));
    }

    /// <summary>Most comes with the first victory; the last level may give its stones every day.</summary>
    void ShowRewards()
    {
        var (level, place) = (GameManager.levelScene, 0);
        currentLevel.Text = isInferno ? Text("txt_inferno", Text(World.Name, "")) : Text(World.Name, $" {level}/{HeroWorld.Levels}");
        objCrystal.Host.SetActive(false);
        foreach (var (kind, amount, _) in isInferno ? HellMode.PrizesOf(HeroWorld.Number) : HeroWorld.PrizesOf(HeroWorld.Number, level))
            if (kind == TypeRewardAll.GOLD)
                txtGold.Text = Grouped(amount);
            else if (kind == TypeRewardAll.CRYSTAL)
            {
                objCrystal.Host.SetActive(true);
                txtCrystal.Text = $"{amount}";
            }
            else
            {
                var isDaily = level == HeroWorld.Levels;
                imgStone[place].Picture = RewardLook.Of(kind).Icon;
                txtStone[place].Text = isDaily ? $"{MathF.Round(GAMESTATE.heroStoneRate * 100)}%" : "1";
                imgStoneRepeat[place++].Picture = Atlas.Load(Icon.PathOf(isDaily ? "calendar" : "crown"));
            }
        for (var i = 0; i < stones.Length; i++)
            stones[i].SetActive(i < place);
    }

    static Picture PictureOf(int ship) => IconConfig.GetShipSkinSprite(ship + 1, ItemManager.GetSkinActive(ship + 1));
}
