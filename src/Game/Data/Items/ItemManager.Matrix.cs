using static Torvane.TypeRewardAll;

namespace Torvane;

// Pieces of skins, wings and special items, and the ship skin that the matrix board has on sale for a week. An item has a rank (0 is S, 1 is A,
// 2 is B) and a number within it.
public partial class ItemManager
{
    /// <summary>The skins that the board can have on sale, by their id there from 1 on.</summary>
    static readonly TypeRewardAll[] matrixSkins =
    [
        SKIN_SHIP_13, SKIN_SHIP_22, SKIN_SHIP_23, SKIN_SHIP_32, SKIN_SHIP_33, SKIN_SHIP_42, SKIN_SHIP_43, SKIN_SHIP_52, SKIN_SHIP_53, SKIN_SHIP_62,
        SKIN_SHIP_63, SKIN_SHIP_72, SKIN_SHIP_73, SKIN_SHIP_82, SKIN_SHIP_83, SKIN_SHIP_92, SKIN_SHIP_93, SKIN_SHIP_102, SKIN_SHIP_103, SKIN_SHIP_15,
        SKIN_SHIP_24, SKIN_SHIP_25, SKIN_SHIP_34, SKIN_SHIP_35, SKIN_SHIP_44, SKIN_SHIP_45, SKIN_SHIP_54, SKIN_SHIP_55, SKIN_SHIP_64, SKIN_SHIP_65,
        SKIN_SHIP_74, SKIN_SHIP_75, SKIN_SHIP_84, SKIN_SHIP_85, SKIN_SHIP_94, SKIN_SHIP_95, SKIN_SHIP_104, SKIN_SHIP_105,
    ];

    /// <summary>The ships whose skins take turns, a week each.</summary>
    public static readonly int[] targetShipMatrix = [1, 4, 7, 9, 2, 5, 8, 10, 3, 6];

    public static int GetValueItem(int rank, int item) => DecodeData.Get($"{GAMESTATE.MATRIX_VALUE_ITEM}{rank}{item}");
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetValueItem(int rank, int item, int value) => Stored.AddOrClearCode($"{GAMESTATE.MATRIX_VALUE_ITEM}{rank}{item}", value);

    public static int GetCountOpenMatrix(string kind) => DecodeData.Get(GAMESTATE.COUNT_OPEN_MATRIX + kind);
    /// <summary>Counts one more.</summary>
    public static void SetCountOpenMatrix(string kind) => Stored.AddCode(GAMESTATE.COUNT_OPEN_MATRIX + kind, 1);

    public static int GetCountMatrixEndgame(int pack) => DecodeData.Get(GAMESTATE.COUNT_MATRIX_PACK_ENDGAME + pack);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetCountMatrixEndgame(int pack, int value) => Stored.CountCode(GAMESTATE.COUNT_MATRIX_PACK_ENDGAME + pack, value);

    public static int GetSkinMatrixSaling() => DecodeData.Get(GAMESTATE.SKIN_MATRIX_SALING);
    public static void SetSkinMatrixSaling(int value) => DecodeData.Set(GAMESTATE.SKIN_MATRIX_SALING, value);

    /// <summary>The place in <see cref="targetShipMatrix"/>, counted from 1; 0 before the first week.</summary>
    public static int GetNextMatrixSaling() => DecodeData.Get(GAMESTATE.SKIN_MATRIX_COUNT);
    /// <summary>Goes on by one; 0 begins anew at 1.</summary>
    public static void SetNextMatrixSaling(int value) => DecodeData.Set(GAMESTATE.SKIN_MATRIX_COUNT, value == 0 ? 1 : GetNextMatrixSaling() + 1);

    public static int GetSkinMatrixBuyed(int pack) => DecodeData.Get(GAMESTATE.SKIN_MATRIX_BUYED + pack);
    public static void SetSkinMatrixBuyed(int pack, int value) => DecodeData.Set(GAMESTATE.SKIN_MATRIX_BUYED + pack, value);

    public static int GetDayMatrix() => DecodeData.Get(GAMESTATE.DAY_SET_MATRIX);
    public static void SetDayMatrix() => DecodeData.Set(GAMESTATE.DAY_SET_MATRIX, Now.DayOfYear);

    /// <summary>Adds pieces of an item, shows them, and unlocks the item once there are enough. What is beyond that is given by itself.</summary>
    public static void AddMatrixSkinPiece(int rankItem, int itemMatrix, TypeRewardAll typeReward, int valueGet, string bindingToken)
    {
        var pieces = MatrixPieces.Taken((MatrixRank)rankItem, itemMatrix, valueGet);
        var prize = MatrixPieces.Give((MatrixRank)rankItem, itemMatrix, ItemSource.Matrix, bindingToken, pieces);
        UIRewardAll.isShowPiece = prize.IsPiece;
        UIRewardAll.needMorePeace = prize.Missing - pieces + 1;
        UIRewardAll.shipPieceType = prize.IsPiece ? MatrixPieces.ShipOf(typeReward) : 0;
        UIRewardAll.ShowItem(prize.Kind, pieces);
        if (pieces < valueGet)
            AddMatrixSkinPiece(rankItem, itemMatrix, typeReward, valueGet - pieces, bindingToken);
    }

    public static void ClaimMatrixReward(int matrixSkinReward, int value, string bindingToken)
    {
        var skin = GetMatrixSkin(matrixSkinReward);
        if (skin == NONE)
            return;
        var (rank, item) = Inventory.FindMatrixItem(skin);
        AddMatrixSkinPiece(rank, item, skin, value, bindingToken);
    }

    /// <summary>None for an unknown one.</summary>
    public static TypeRewardAll GetMatrixSkin(int id) => matrixSkins.ElementAtOrDefault(id - 1);

    /// <summary>Goes on to the next skin when the last one is a week old.</summary>
    [Each(Turn.Date, 7)]
    public static void SetMatrixSkinWeekly()
    {
        const int DaysOfAWeek = 7;
        var age = Now.DayOfYear - GetDayMatrix();
        WKDebug.Log(DevId.Quessa, "dayDistance:" + age);
        // A new year makes the distance large, and turns it round.
        if (Math.Abs(age) >= DaysOfAWeek)
            ResetNowDayMatrix();
    }

    public static void ResetNowDayMatrix()
    {
        SetNextMatrixSaling(GetNextMatrixSaling() < targetShipMatrix.Length ? 1 : 0);
        for (var pack = 1; pack <= 3; pack++)
            SetSkinMatrixBuyed(pack, 0);
        var skin = GetSkinReplace(targetShipMatrix[GetNextMatrixSaling() - 1]);
        SetSkinMatrixSaling(skin);
        WKDebug.Log(DevId.Quessa, "SkinMatrix:" + skin);
        SetDayMatrix();
        OnlineQuestManager.SetSkinCanClaim(skin);
    }

    /// <summary>The skin that goes on sale for a ship: one of its older skins or, if the player has that, the newer one in its place.</summary>
    public static int GetSkinReplace(int typeShip)
    {
        const int Newer = 19, Second = 2, Third = 3;
        if (typeShip is < 1 or > 10)
            return 0;
        var isFirst = typeShip is 1 or 10 || Rand.Range(0, 2) == 1;
        // Ships 1 and 10 have one candidate, the others two; ids go by ship, then by skin.
        var (id, skin) = typeShip switch
        {
            1 => (1, Third),
            9 => isFirst ? (17, Third) : (16, Second),
            10 => (18, Second),
            _ => isFirst ? (2 * typeShip - 2, Second) : (2 * typeShip - 1, Third),
        };
        return DecodeData.Get($"{GAMESTATE.SKIN}{typeShip}{skin}") == 1 ? id + Newer : id;
    }
}
