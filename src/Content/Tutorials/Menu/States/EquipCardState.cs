namespace Content.MetaTutorial;

/// <summary>Brings a soldier to the field.</summary>
public sealed class EquipCardState(int cardIndex) : DealWithCardState(cardIndex)
{
    public override string StepName => "equip_card";

    /// <summary>He comes down on his parachute.</summary>
    public override float JoySeconds => 3;

    /// <summary>Or there is no room for him.</summary>
    protected override bool IsDealtWith(UnitCard card) => card.IsEquipped || Squad!.GetNearFreeSpace() is null;

    protected override CustomButton KeyOf(UnitCard card) => card.EquipButton;

    protected override HighlightArea? FindTarget(UnitCard card, CardsPanel panel)
    {
        if (!WindowManager.Instance.IsWindowActive(WindowType.PlacingCard))
            return base.FindTarget(card, panel);
        Squad!.GetNearFreeSpace()!.GetCornerPositions(out var leftDown, out var leftUp, out var rightDown, out var rightUp);
        return HighlightArea.Around(leftDown, leftUp, rightDown, rightUp);
    }
}
