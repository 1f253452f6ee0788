namespace Torvane;

/// <summary>The ways into one kind of duel: as one is, with everything at its best, for a stake, or with a friend.</summary>
public abstract class NewPlayPanel<T> : SingletonPopup<T> where T : NewPlayPanel<T>, new()
{
    protected abstract DuelKind Kind { get; }

    protected abstract string Title { get; }

    static PriceTag Cost => new("energy", ItemManager.costEnergyPVP, 28);

    /// <summary>Each day begins with starts in the super league that cost no video.</summary>
    internal override Action Anew => static () => Instance.Open();

    public void ClickFreeLeague()
    {
        if (!MatchSearch.CheckEnergy() || !MatchSearch.CheckPlayCondition(0, Kind.LeastPower, Kind == DuelKind.Two))
            return;
        ItemManager.isPvP22Invite = false;
        Search(Kind.Ask(Kind.Free));
    }

    /// <summary>The sixth to the tenth start of the day each cost a video.</summary>
    public void ClickSuperLeague()
    {
        if (Kind.Starts >= DuelKind.SuperStarts)
            ToastManager.Show(Text("msg_out_of_turn"));
        else if (!MatchSearch.CheckPlayCondition(0, DuelKind.SuperPower, isOfTwo: false)) // before a video is watched for nothing
            return;
        else if (Kind.Starts >= DuelKind.SuperFromVideo)
            RewardVideo.Play(PlacementName.SuperLeague, SuperVideoDone()); // also for who has no energy left
        else if (MatchSearch.CheckEnergy())
            GoPVPSuper();
    }

    public void ClickStake() => Go(ShowStakes);

    public void ClickPlayWithFriend() => Go(ShowFriends);

    public virtual void ClickHelp() => UIAboutSuperLeague.Show();

    protected virtual void ShowFriends() => UIPlayWithFriend.Show();

    protected abstract void ShowStakes();

    /// <summary>The first duel is a free one.</summary>
    void Go(Action show)
    {
        if (MatchSearch.CheckPlayCondition(0, 0, isOfTwo: false))
            Hide(show);
    }

    void GoPVPSuper()
    {
        ItemManager.isPvP22Invite = false;
        Search(Kind.Ask(Kind.Super, betType: BetType.Crystal));
    }

    IEnumerator<Wait> SuperVideoDone()
    {
        GoPVPSuper();
        yield break;
    }

    /// <summary>After a video this popup may be gone.</summary>
    protected void Search(PvPGameConfig config)
    {
        if (this == null)
            MatchSearch.QuickPlay(config);
        else
            Hide(() => MatchSearch.QuickPlay(config));
    }

    protected override Element Build() => new ChoiceFrame(Title, Hide, [.. Ways()]) { new IconButton("help", ClickHelp, 64).Pin(0, 1).At(-8, 8) };

    protected virtual IEnumerable<ChoiceTile> Ways()
    {
        var free = new ChoiceTile("swords", Text("title_free_league"), Kind == DuelKind.Two ? Text("txt_free_league_about") : Kind.Goal, ClickFreeLeague, Cost);
        yield return free;
        if (!MatchSearch.HasFought)
        {
            free.Add(new PointingHand().At(-214, 16)); // on the sign, beside the words
            yield return Later();
            yield break;
        }
        yield return new("crown", Text("txt_super_league"), Text("txt_super_league_about", Math.Min(Kind.Starts, DuelKind.SuperStarts), DuelKind.SuperStarts),
            ClickSuperLeague,
            Kind.Starts is >= DuelKind.SuperFromVideo and < DuelKind.SuperStarts ? new Row(8) { new Icon(RewardVideo.Sign, 44), Cost } : Cost,
            ItemManager.combatPower < DuelKind.SuperPower ? Text("txt_from_power", Grouped(DuelKind.SuperPower)) : null);
        yield return new("gold", Text("title_for_stakes"), Text("txt_stakes_about"), ClickStake);
        yield return new("friends", Text("title_with_friend"), Text("txt_with_friend_about"), ClickPlayWithFriend);
    }

    /// <summary>What the first duel opens, in one place: who is new here has nothing to choose yet.</summary>
    ChoiceTile Later()
    {
        const float Size = 50;
        var dim = Color.White.Fade(0.5f);
        var later = new ChoiceTile("crown", Text("txt_next_hunts"), "", ClickStake, why: Text("text_noti_play_pvp1_first"));
        later.icon.Hidden();
        later.Add(new Icon("crown", Size, dim).Pin(0, 0.5f).At(43, 25));
        later.Add(new Icon("gold", Size, dim).Pin(0, 0.5f).At(15, -25));
        later.Add(new Icon("friends", Size, dim).Pin(0, 0.5f).At(71, -25));
        return later;
    }
}
