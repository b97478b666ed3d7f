-- Mistakes of the game that is out there, and what to do about each until the next version. To mend one, copy an entry,
-- set `on` to true and start the game. With none on, nothing in the game changes.

local list = {
    {
        on = false,
        why = "The example: a wrong text, in the wrong place",
        module = "module_home",                     -- when this screen appears,
        thing = "HomePanelView", part = "title",    -- look for this part of it
        component = "Label",
        set = { Text = "Home", LocalPosition = { X = 0, Y = 40, Z = 0 } },
    },
    {
        on = false,
        why = "The example: a button that leads into a broken screen",
        module = "module_home",
        thing = "HomePanelView", part = "someButton",
        set = { Active = false },
    },
    {
        on = false,
        why = "The example: tell the players what is wrong",
        module = "module_home",
        notice = { title = "Dear heroes", text = "The arena is closed until noon. Your stamina will be given back." },
    },
}

local mends = {}

local function show(notice)
    LuaManager.LuaSendNotification("showConfirmation", LuaUtils.CallCsharp("ConfirmationVO", {
        title = notice.title, description = notice.text, buttonFlag = 1, okKey = DataStr.getString("common.ok"),
    }))
end

local function apply(mend)
    if mend.notice then
        show(mend.notice)
        mend.on = false
        return
    end

    local thing = World.Find(mend.thing)
    thing = thing and thing:Find(mend.part)
    if thing and mend.component then
        thing = thing:Get(mend.component)
    end
    for name, value in pairs(thing and mend.set or {}) do
        thing[name] = value
    end
end

function mends.add(mend)
    list[#list + 1] = mend
end

-- Listens only if there is something to do.
function mends.begin()
    for _, mend in ipairs(list) do
        if mend.on then
            LuaManager.RegisterLuaMediator({ "moduleSwitched" })
            return
        end
    end
end

function mends.hear(name, body)
    for _, mend in ipairs(list) do
        if mend.on and name == "moduleSwitched" and body == mend.module then
            -- The screen sets its own texts first.
            FPSDisplay.SetTimeout(1, function() apply(mend) end)
        end
    end
end

return mends
