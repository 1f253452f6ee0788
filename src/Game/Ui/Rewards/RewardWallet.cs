namespace Torvane;

/// <summary>
/// The balances over a result. They begin as they were before it, and grow when its gold, crystals and energy fly into them. They lie where a
/// screen has its own bar.
/// </summary>
/// <param name="unclaimed">The results whose rewards the store has already, but which the player did not take yet.</param>
sealed class RewardWallet(Element ground, Func<IEnumerable<ShowItemData>> unclaimed)
{
    const float FlightTime = 0.42f, Stagger = 0.04f, Stay = 0.9f;
    const int MostCoins = 9;

    static readonly (TypeRewardAll Kind, string Icon, float X, float Width)[] places =
        [(TypeRewardAll.ENERGY, "energy", -237, 180), (TypeRewardAll.GOLD, "gold", -15, 236), (TypeRewardAll.CRYSTAL, "crystal", 222, 210)];

    readonly Dictionary<TypeRewardAll, CurrencyPill> pills = [];
    readonly CanvasGroup look = new();
    Sheet row;

    public void Open(ShowItemData result)
    {
        if (row == null)
            ground.Add(row = new Sheet("Wallet") { look });
        Tweens.Stop(look);
        look.Alpha = 1;
        foreach (var (kind, icon, x, width) in places)
        {
            if (pills.ContainsKey(kind) || !result.types.Contains((int)kind))
                continue;
            var pill = new CurrencyPill(icon, Claimed(kind), width).Pin(0.5f, 1).At(x, -18);
            if (kind == TypeRewardAll.ENERGY)
                pill.Form = EnergyTimeManager.Amount;
            if (GoldInapp.HasShop)
                pill.LeaveRoom(); // it goes into the screen's own bar, digit on digit
            // The amount on the screen's own bar would shine through.
            var back = new Image("ui/pill", width, pill.Rect.Height);
            pill.Add(back);
            back.Transform.SiblingIndex = 0;
            pills.Add(kind, pill);
            row.Add(pill);
            pill.Rect.AnchoredPosition += new Vector2(0, 90);
            pill.Rect.AnchoredMoveYTo(-18, 0.25f).With(Ease.OutCubic).Unscaled();
        }
    }

    /// <summary>Another result has joined those that wait.</summary>
    public void Refresh()
    {
        foreach (var (kind, pill) in pills)
            pill.Jump(Claimed(kind));
    }

    /// <summary>Sends a reward to its balance, if it has one.</summary>
    public bool Take(ItemRewardAll reward)
    {
        if (!pills.TryGetValue(reward.Kind, out var pill))
            return false;
        var coins = Math.Clamp(reward.Amount, 1, MostCoins);
        var from = reward.Transform.Position;
        for (var i = 0; i < coins; i++)
        {
            var coin = new Icon(Array.Find(places, place => place.Kind == reward.Kind).Icon, 54);
            ground.Add(coin);
            coin.Transform.Position = from + new Vector2(Rand.Looks.Range(-0.5f, 0.5f), Rand.Looks.Range(-0.5f, 0.5f));
            var isFirst = i == 0;
            coin.Transform.JumpTo(pill.icon.Transform.Position, Rand.Looks.Range(-0.8f, 0.8f), 1, FlightTime).With(Ease.InQuad).Delay(i * Stagger).Unscaled()
                .Then(() =>
            {
                if (isFirst)
                {
                    SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_COIN);
                    pill.Value = Claimed(reward.Kind);
                }
                coin.Host.DestroyNow();
            });
        }
        reward.Host.Destroy();
        return true;
    }

    /// <summary>Goes when everything has arrived.</summary>
    public void Close()
    {
        if (pills.Count > 0)
            look.FadeTo(0, 0.25f).Delay(Stay).Unscaled().Then(() =>
            {
                foreach (var pill in pills.Values)
                    pill.Host.DestroyNow();
                pills.Clear();
            });
    }

    /// <summary>What the player has seen come in.</summary>
    int Claimed(TypeRewardAll kind) => Math.Max(0, Balance(kind) - unclaimed().Sum(result => AmountOf(result, kind)));

    static int AmountOf(ShowItemData result, TypeRewardAll kind) => result.types.Select((type, i) => type == (int)kind ? result.quantity[i] : 0).Sum();

    static int Balance(TypeRewardAll kind) => kind switch
    {
        TypeRewardAll.GOLD => DecodeData.Get(GAMESTATE.GOLD),
        TypeRewardAll.CRYSTAL => DecodeData.Get(GAMESTATE.CRYSTAl),
        _ => ItemManager.GetPVPEnergy() + ItemManager.WaitingEnergy,
    };
}
