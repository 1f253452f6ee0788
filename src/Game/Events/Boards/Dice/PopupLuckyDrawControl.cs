/*
 * Builds the board of the dice event and plays each roll on it. Board lays out squares, dice, tags
 * and ship from the manager's data. A roll starts in ClickRoll, or in ClickChoose through the
 * popup that calls Roll back, and both ways end in Begin, which lets the manager roll first and
 * then hands Moving to Play as the animation. The data is thus ahead of the picture while Moving
 * runs, so what held before the roll is passed in as arguments. The IsPlaying checks keep a second
 * roll from starting meanwhile.
 */
using Torvane.BrisaEvent.Model;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The ring of the dice, with the player's ship on it. The dice fall inside it.</summary>
sealed partial class PopupLuckyDrawControl : BoardPopup<PopupLuckyDrawControl>
{
    /// <summary>
    /// Middle is how far the board sits above the popup's centre, so a place on the board needs it
    /// added before it can serve as Spot or in Rise. The dice rest DiceX to the left and right.
    /// </summary>
    const float Middle = 18, DiceX = 62, DiceY = -82, DieSize = 104;
    /// <summary>
    /// Nine random throws, counted from 0, come before the pass that shows the result.
    /// </summary>
    const int Throws = 9;

    /// <summary>
    /// The position in the array is the number of the square; Moving looks up the squares of a move
    /// by it.
    /// </summary>
    readonly Square[] squares = new Square[LuckyDrawAssetData.Squares];
    readonly Image[] dice = new Image[2];

    /// <summary>How the dice fell last.</summary>
    readonly int[] faces = [3, 4];

    Sheet board, hero;
    PriceTag pot, jail;

    protected override BoardManager Event => Dice;

    protected override (string Icon, string Help) Signs => ("play", "msg_draw_help");

    protected override Element Wallet => new Wallet((PictureOf(EVENT_LUCKYDRAW_DICENORMAL), static () => Data.diceNormal, () => PopupBoardBuy.Show(Dice)),
        (PictureOf(EVENT_LUCKYDRAW_DICESPECIAL), static () => Data.diceSpecial, () => Instance.place.Turn(ShopTab)),
        (Purse.Crystals.Icon, static () => Purse.Crystals.Owned(), Purse.MoreCrystals));

    static LuckyDrawManager Dice => LuckyDrawManager.Instance;

    static LuckyDrawDBModel Data => Dice.dbModel;

    [Enters(MiniEvent.LUCKY_DRAW)]
    static MiniEventDoor Door() => Dice.Door(Show);

    protected override Element Board()
    {
        board = new Sheet("Ring").Sized(700, 620);
        for (var square = 0; square < squares.Length; square++)
        {
            var at = PlaceOf(square);
            board.Add((squares[square] = new(square)).At(at.X, at.Y));
        }
        board.Add(new PriceTag("star", $"+{Data.currentPoint}", 38, Ink.Gold).At(0, 118).Out(out pot));
        pot.icon.Picture = PictureOf(EVENT_LUCKYDRAW_STAR);
        // Both tags are made even at a count of zero and only hidden, since ShakeLock may have to
        // show the lock later. In jail it tells the bare count, outside the count against
        // jailLockCount.
        board.Add(new Row(26)
        {
            new PriceTag("lock", Data.inJail ? $"{Data.jailCount}" : $"{Data.jailCount}/{Dice.assetData.jailLockCount}", 30, Data.inJail ? Ink.Danger : Ink.Ice)
                .Hidden(Data.jailCount == 0).Out(out jail),
            new PriceTag("twin", Data.x2CardCount, 30, Ink.Green).Hidden(Data.x2CardCount == 0),
        }.At(0, 62));
        // Places and tilts equal those of the last pass in Moving, so a board built after a roll
        // shows the dice as they came to rest.
        for (var die = 0; die < dice.Length; die++)
            board.Add(dice[die] = new Image($"events/dice-{faces[die]}", DieSize, DieSize).Turned(die == 0 ? 8 : -7).At(die == 0 ? -DiceX : DiceX, DiceY));
        board.Add(Foot().At(0, -186));
        hero = new Sheet("Hero") { ShipPicture.OfPlayer(78) }.Sized(80, 80);
        board.Add(hero);
        // Needs hero, so it can only come once the ship is made.
        Put(Data.currentIndex);

        var roll = new PriceButton(Text("btn_roll"), ClickRoll, 384, 118, "gold");
        roll.Set(PictureOf(EVENT_LUCKYDRAW_DICENORMAL), 1, Data.diceNormal > 0);
        var choose = new PriceButton(Text("btn_choose"), ClickChoose, 278, 118, "purple");
        choose.Set(PictureOf(EVENT_LUCKYDRAW_DICESPECIAL), 1, Data.diceSpecial > 0);
        return new Sheet("Dice")
        {
            new Image("ui/glow", 1000, 900, Color.Hex("#E07A3A").Fade(0.22f)) { Look = new() { Additive = 1 } }.At(0, 20),
            Road(EVENT_LUCKYDRAW_STAR), board.At(0, Middle), Bench.Buttons(roll, choose).At(0, -442),
        };
    }

    /// <summary>
    /// Takes the same checks as a press on the button, down to the offer to buy dice when none is
    /// left.
    /// </summary>
    protected override void PlayOnce() => ClickRoll();

    /// <summary>Who has no golden die finds one in the shop.</summary>
    void ClickChoose()
    {
        if (IsPlaying)
            return;
        if (Data.diceSpecial > 0)
            PopupLuckyDrawRollSpecialControl.Show(Roll);
        else
            place.Turn(ShopTab);
    }

    void ClickRoll()
    {
        if (IsPlaying)
            return;
        if (Data.diceNormal < 1)
            PopupBoardBuy.Show(Dice);
        else
            Begin(Dice.Roll);
    }

    /// <summary>
    /// The popup calls this back after the player has chosen, so the golden dice are counted again
    /// here. Without one, or during a roll, nothing happens.
    /// </summary>
    void Roll(int dice1, int dice2)
    {
        if (!IsPlaying && Data.diceSpecial > 0)
            Begin(() => Dice.Roll(dice1, dice2, EVENT_LUCKYDRAW_DICESPECIAL));
    }

    /// <summary>
    /// Takes the roll as a function, so that normal and golden dice share the order of steps:
    /// remember, roll, show.
    /// </summary>
    void Begin(Func<(DiceMove, Present)> roll)
    {
        // Read before the roll, because afterwards currentIndex and inJail tell the new state, and
        // Moving has to start from the old square.
        var (from, wasInJail) = (Data.currentIndex, Data.inJail);
        var (move, present) = roll();
        (faces[0], faces[1]) = (move.Dice1, move.Dice2);
        // By now currentIndex is the square where the move ends, though the ship is still drawn on
        // the old one.
        Spot = PlaceOf(Data.currentIndex) + new Vector2(0, Middle);
        Play(board, Moving(move, from, wasInJail), present);
    }

    /// <summary>
    /// Throws the dice, then walks the ship through the steps of the move. It only shows what the
    /// roll has already settled; from and wasInJail are the state before it.
    /// </summary>
    IEnumerator<Wait> Moving(DiceMove move, int from, bool wasInJail)
    {
        // A quick roll starts at the last pass, so it shows just the result. Otherwise there are
        // ten passes, 0 to 9.
        for (var throws = IsQuick ? Throws : 0; throws <= Throws; throws++)
        {
            for (var die = 0; die < dice.Length; die++)
            {
                var face = throws < Throws ? Rand.Looks.Range(1, 7) : faces[die];
                dice[die].Picture = Atlas.Load($"events/dice-{face}");
                dice[die].Transform.LocalRotation = throws < Throws ? Rand.Looks.Range(-40f, 40f) : die == 0 ? 8 : -7;
                // The hop shrinks to nothing by the last pass: throw 1 lifts a die by about 31,
                // throw 2 by about 27, throw 3 hardly at all, and throw 9 by 0, which leaves it at
                // DiceY.
                dice[die].Rect.AnchoredPosition = new((die == 0 ? -DiceX : DiceX) + (throws < Throws ? Rand.Looks.Range(-14f, 14f) : 0),
                    DiceY + MathF.Abs(MathF.Sin(throws * 1.05f)) * 40 * (1 - (float)throws / Throws));
            }
            if (throws % 2 == 1 || throws == Throws)
                Sound(GAMESTATE.SOUND_EVENT_LUCKYDRAW_ROLL);
            yield return Beat(0.06f);
        }
        foreach (var die in dice)
            die.Transform.PunchScale(0.18f, 0.3f, 3).Unscaled();
        // A pair shows a normal die rising above the two, but not when the roll began in jail.
        if (move.Dice1 == move.Dice2 && !wasInJail)
            Rise(new(EVENT_LUCKYDRAW_DICENORMAL, 1), new(0, Middle + DiceY + DieSize));
        yield return Beat(0.35f);
        // A held ship takes no steps, so the animation ends here with the lock shaking.
        if (move.IsHeld)
        {
            ShakeLock();
            yield return Beat(0.6f);
            yield break;
        }
        // The roll began in jail and did not hold the ship, so the lock goes.
        if (wasInJail)
            jail.Hidden();
        for (var step = 0; step < move.Steps.Count; step++)
        {
            var (square, gifts) = move.Steps[step];
            var isLast = step == move.Steps.Count - 1;
            Go(from, square);
            // The next step starts here. After the loop, from is the square where the ship
            // stopped, which the jail check below needs.
            from = square;
            Sound(isLast ? GAMESTATE.SOUND_EVENT_LUCKYDRAW_MOVESTOP : GAMESTATE.SOUND_EVENT_LUCKYDRAW_MOVE);
            yield return Beat(0.17f);
            squares[square].Transform.PunchScale(0.22f, 0.25f, 3).Unscaled();
            // Square 0 turns the whole ring over, and its waits must be handed on one by one to
            // hold up the ship. Elsewhere a gift sounds, and so does a SecretIn square reached
            // with the last pip or later: with 3 and 4 that is step index 6 onward, so passing one
            // earlier stays silent.
            if (square == 0)
                foreach (var wait in Renewing())
                    yield return wait;
            else if (gifts.Count > 0 || LuckyDrawAssetData.TypeOf(square) == LuckyDrawMapItemType.SecretIn && step >= move.Dice1 + move.Dice2 - 1)
                Sound(GAMESTATE.SOUND_DAILY_SUCCESS);
        }
        if (LuckyDrawAssetData.TypeOf(from) == LuckyDrawMapItemType.Jail)
        {
            Sound(GAMESTATE.SOUND_DANGER);
            ToastManager.Show(Text("msg_jail"));
        }
        yield return Beat(0.4f);
    }

    /// <summary>Past the start all squares turn over.</summary>
    IEnumerable<Wait> Renewing()
    {
        Sound(GAMESTATE.SOUND_DAILY_SUCCESS);
        pot.amount.Text = $"+{Data.currentPoint}";
        pot.Transform.PunchScale(0.4f, 0.4f, 3).Unscaled();
        // Squares narrow to no width in 0.1, and the wait of 0.12 lets that finish, so Fill
        // changes the pictures while nothing is seen of them.
        foreach (var square in squares)
            square.Transform.ScaleTo(new Vector2(0, 1), 0.1f).Unscaled();
        yield return Beat(0.12f);
        foreach (var square in squares)
        {
            square.Fill();
            square.Transform.ScaleTo(1, 0.12f).With(Ease.OutBack).Unscaled();
        }
        yield return Beat(0.14f);
    }

    void ShakeLock()
    {
        // The tag may be hidden from a count of zero, so it is shown before it shakes. Its text
        // changes to the bare count used in jail.
        jail.Hidden(false);
        (jail.amount.Text, jail.amount.Tint) = ($"{Data.jailCount}", Ink.Danger);
        jail.Transform.ShakePlace(14, 0.5f).Unscaled();
        Sound("Error");
    }

    /// <summary>
    /// Moves the ship over one step and points it along the way. At 0.16 the move just fits into
    /// the beat of 0.17 that Moving waits.
    /// </summary>
    void Go(int from, int to)
    {
        var (here, there) = (PlaceOf(from), PlaceOf(to));
        hero.Rect.AnchoredMoveTo(there, IsQuick ? 0.03f : 0.16f).Unscaled();
        Turn(there - here);
    }

    /// <summary>
    /// Sets the ship down without a move, facing the square that Next gives for the present
    /// direction of the fork.
    /// </summary>
    void Put(int square)
    {
        hero.Rect.AnchoredPosition = PlaceOf(square);
        Turn(PlaceOf(LuckyDrawAssetData.Next(square, Data.directDown)) - PlaceOf(square));
    }

    /// <summary>
    /// The ship's picture points up when unturned, hence the 90 taken off: a way to the right (80,
    /// 0) gives -90, a way up (0, 80) gives 0.
    /// </summary>
    void Turn(Vector2 way) => hero.Transform.LocalRotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90;

    /// <summary>A square of the ring: a prize, or a sign that tells what happens there.</summary>
    sealed class Square : Button
    {
        const float Size = 78;

        readonly int index;
        readonly Image face;
        readonly Icon icon;

        public Square(int index) : base(Size, Size)
        {
            this.index = index;
            Add(new Image("ui/hex", Size, Size).Out(out face));
            Add(new Icon("gift", Size * 0.5f).Out(out icon));
            Clicked = Explain;
            Fill();
        }

        /// <summary>
        /// Reads the data anew each time, so it serves both the first build and the turning over in
        /// Renewing. A square with a gift shows it and is done; the others get a sign by their
        /// type.
        /// </summary>
        public void Fill()
        {
            var type = LuckyDrawAssetData.TypeOf(index);
            if (Data.Of(index, Dice.assetData) is { } gift)
            {
                icon.Picture = PictureOf(gift.index);
                face.Picture = Atlas.Load("ui/hex",
                    index is >= LuckyDrawAssetData.Golden and < LuckyDrawAssetData.Joined ? "legend" : RewardLook.Of(gift.index).Tier.Palette());
                // A special gift fills 68 percent of the square, about 53 of 78, a plain one about
                // 41.
                icon.Rect.Size = new(Size * (gift.isSpecial ? 0.68f : 0.52f));
                return;
            }
            var (sign, tier) = type switch
            {
                LuckyDrawMapItemType.Start => ("home", Tier.Rare),
                LuckyDrawMapItemType.Jail => ("lock", Tier.Mythic),
                LuckyDrawMapItemType.Direct => ("refresh", Tier.Rare),
                LuckyDrawMapItemType.X2Card => ("twin", Tier.Epic),
                LuckyDrawMapItemType.TotalPoint => ("star", Tier.Epic),
                _ => ("exit", Tier.Epic),
            };
            icon.Set(sign);
            face.Picture = Atlas.Load("ui/hex", tier.Palette());
            // Both angles are set, so that the arrow also turns back when the fork changes again.
            if (type == LuckyDrawMapItemType.Direct)
                icon.Transform.LocalRotation = Data.directDown ? 90 : 0;
        }

        /// <summary>
        /// Looks the square up when pressed, so gift and pot are those of the moment, not of the
        /// last Fill.
        /// </summary>
        void Explain()
        {
            if (Data.Of(index, Dice.assetData) is { } gift)
                UIItemInfo.Show(gift.index);
            else
                DialogConfirm.Show(LuckyDrawAssetData.TypeOf(index) switch
                {
                    LuckyDrawMapItemType.Start => Text("msg_square_start", Dice.assetData.squareTotalPointMinValue),
                    LuckyDrawMapItemType.Jail => Text("msg_jail"),
                    LuckyDrawMapItemType.Direct => Text("msg_square_fork"),
                    LuckyDrawMapItemType.X2Card => Text("msg_square_double"),
                    LuckyDrawMapItemType.TotalPoint => Text("msg_square_pot", Data.currentPoint),
                    LuckyDrawMapItemType.SecretOut => Text("msg_square_passage_end"),
                    _ => Text("msg_square_passage"),
                });
        }
    }
}
