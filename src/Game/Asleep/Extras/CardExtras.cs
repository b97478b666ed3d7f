namespace Game.Asleep.Extras;

/// <summary>What the classes of Cards could do besides.</summary>
public static class CardExtras
{
    extension(CardPicker picker)
    {
        public void ShowEmptyTip()
        {
            if (picker.grid.elements.Count == 0)
                picker.ShowTip("There is no card ");
        }
    }

    extension(UICardPage page)
    {
        public void ToTheFirstPage() => page.SetCurrentPage(0);

        public int GetCurrentVoCount() => page.curItemsVo?.Count ?? 0;

        /// <summary>For screens that have removed cards; the order stands already.</summary>
        public void RecoverySort()
        {
        }
    }

    extension(SortingCard)
    {
        /// <summary>The cards whose family has this many stars; 0 for all.</summary>
        public static List<UICardPageItemVO> RareSelect(List<UICardPageItemVO> list, out List<UICardPageItemVO> result, int rareIndex) =>
            SortingCard.AllSelect(list, out result, rareIndex, 0, 0, 0, null);
    }
}
